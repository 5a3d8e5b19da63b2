import { StyleSheet, View } from 'react-native';

import { Spinner2 } from '@/ui/controls/Spinner2';
import { ErrorFilledIcon } from '@/ui/icons/ErrorFilledIcon';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

interface MissingImageProps {
  readonly failed: boolean;
  readonly filename: string | null;
}

/** Stands for a photo that can't be shown, or not yet. */
export function MissingImage({ failed, filename }: MissingImageProps) {
  const { colors } = useTheme();
  return (
    <View style={[styles.panel, { backgroundColor: colors.panel1 }]}>
      {failed ? <ErrorFilledIcon color={colors.muted} size={24} /> : <Spinner2 />}
      {filename ? (
        <Text center color={colors.mutedText} numberOfLines={3} size={12}>
          {filename}
        </Text>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  panel: {
    width: '100%',
    aspectRatio: 1 / 1.3,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
    padding: 10,
    borderRadius: 6,
  },
});
