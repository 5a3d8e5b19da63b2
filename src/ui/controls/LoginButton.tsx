import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { ButtonIcon } from '@/ui/controls/ButtonIcon';
import { type ButtonStyle, SimpleButton } from '@/ui/controls/SimpleButton';
import type { FontWeight } from '@/ui/theme/Text';

interface LoginButtonProps {
  readonly style?: ButtonStyle;
  readonly bg?: string;
  readonly color?: string;
  readonly icon?: ReactNode;
  readonly loading?: boolean;
  /** Takes no presses, and looks the same. */
  readonly disabled?: boolean;
  readonly textWeight?: FontWeight;
  readonly onPress: () => void;
  readonly children: string;
}

/** Leads to one way of logging in. */
export function LoginButton(props: LoginButtonProps) {
  const { icon, disabled = false, textWeight = 500, onPress, children, ...buttonProps } = props;
  return (
    <View aria-disabled={disabled} style={disabled && styles.untouchable}>
      <SimpleButton
        {...buttonProps}
        extraContent={icon ? <ButtonIcon>{icon}</ButtonIcon> : null}
        onPress={disabled ? undefined : onPress}
        textWeight={textWeight}
      >
        {children}
      </SimpleButton>
    </View>
  );
}

const styles = StyleSheet.create({ untouchable: { pointerEvents: 'none' } });
