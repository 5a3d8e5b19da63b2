import { StyleSheet, View } from 'react-native';

import { SimpleButton } from '@/ui/controls/SimpleButton';

import { GradientOutlineButton } from './GradientOutlineButton';

export interface SecondaryButtonProps {
  /** Without one there is no second button. */
  readonly secondaryButtonLabel?: string;
  readonly secondaryButtonStyle?: string;
  readonly onPressSecondaryButton?: () => void;
}

/** What a page adds below the buttons that every profile has. */
export function SecondaryButton(props: SecondaryButtonProps) {
  const { secondaryButtonLabel: label, secondaryButtonStyle, onPressSecondaryButton: onPress } = props;
  if (!label) return null;
  return (
    <View style={styles.row}>
      {secondaryButtonStyle === 'gradientOutline' ? (
        <GradientOutlineButton onPress={onPress}>{label}</GradientOutlineButton>
      ) : (
        <SimpleButton onPress={onPress} style="outline" textWeight={600}>
          {label}
        </SimpleButton>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ row: { paddingTop: 10 } });
