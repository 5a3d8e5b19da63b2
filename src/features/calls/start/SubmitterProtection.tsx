import { Pressable, StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { useToggleState } from '@/ui/controls/useToggleState';
import { SUBMITTER_PROTECTION_ARTICLE_ID } from '@/ui/help/helpArticles';
import { HelpDocModal } from '@/ui/help/HelpDocModal';
import { ImageAsset } from '@/ui/media/ImageAsset';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

/** The promise to submitters; a press explains it. */
export function SubmitterProtectionLogo() {
  const [isOpen, , open, close] = useToggleState(false);
  return (
    <>
      <Pressable accessibilityRole="button" hitSlop={10} onPress={open}>
        <Mark showPelgra />
      </Pressable>
      {isOpen ? <SubmitterProtectionModal onClose={close} /> : null}
    </>
  );
}

export function SubmitterProtectionModal({ onClose }: { readonly onClose: () => void }) {
  return (
    <HelpDocModal articleId={SUBMITTER_PROTECTION_ARTICLE_ID} closeLabel={t('done')} onClose={onClose} />
  );
}

interface MarkProps {
  readonly fontSize?: number;
  readonly showPelgra?: boolean;
}

function Mark({ fontSize = 14, showPelgra = false }: MarkProps) {
  const { colors } = useTheme();
  return (
    <View style={styles.mark}>
      <ImageAsset accessibilityLabel="" height={30} name="pShield" width={25} />
      <View>
        <Text color={colors.offFg} size={fontSize} weight={600}>
          {t('submitterProtection').toUpperCase()}
        </Text>
        {showPelgra ? (
          <Text color={colors.offFg} size={12} style={styles.provider}>
            {t('providedByPelgra')}
          </Text>
        ) : null}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  mark: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  provider: { opacity: 0.8 },
});
