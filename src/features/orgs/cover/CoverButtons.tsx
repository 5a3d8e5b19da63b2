import { Pressable, StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { PlusThinIcon } from '@/ui/icons/PlusThinIcon';
import { XThinIcon } from '@/ui/icons/XThinIcon';
import { NiceError } from '@/ui/loading/NiceError';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

interface CoverButtonsProps {
  readonly hasCover: boolean;
  readonly error: Error | null;
  readonly isRemoving: boolean;
  readonly onChoose: () => void;
  readonly onRemove: () => void;
}

export function CoverButtons({ hasCover, error, isRemoving, onChoose, onRemove }: CoverButtonsProps) {
  const { colors } = useTheme();
  const color = hasCover ? colors.fg : colors.invertedFg;
  return (
    <>
      {error ? <NiceError error={error} /> : null}
      <SimpleButton
        bg={hasCover ? undefined : colors.invertedBg}
        customStyle={styles.button}
        onPress={onChoose}
        style={hasCover ? 'outline' : 'filled'}
      >
        <View style={styles.label}>
          <PlusThinIcon color={color} size={14} />
          <Text color={color} size={14} weight={600}>
            {t(hasCover ? 'replaceCoverImage' : 'uploadCoverImage')}
          </Text>
        </View>
      </SimpleButton>
      {hasCover ? (
        <Pressable
          accessibilityRole="button"
          disabled={isRemoving}
          hitSlop={12}
          onPress={onRemove}
          style={[styles.label, isRemoving && styles.faint]}
        >
          <XThinIcon color={colors.semiMuted} size={14} />
          <Text color={colors.semiMuted} weight={500}>
            {t('removeCoverImage')}
          </Text>
        </Pressable>
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({
  button: { width: 250 },
  label: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  faint: { opacity: 0.5 },
});
