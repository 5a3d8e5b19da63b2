import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { getSettingsRoute } from '@/navigation/routeHelpers';
import { useRouter } from '@/navigation/router';
import { IconButton } from '@/ui/controls/IconButton';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { XThickIcon } from '@/ui/icons/XThickIcon';
import { SlideIn } from '@/ui/theme/SlideIn';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

/** For who would rather not be seen than be gone. */
export function MakePrivateCard({ onClose }: { readonly onClose: () => void }) {
  const router = useRouter();
  const { colors } = useTheme();
  return (
    <SlideIn style={[styles.card, { backgroundColor: colors.panel1 }]}>
      <Text color={colors.fg} lineHeight={1.3} size={16} style={styles.title} weight={600}>
        {t('makePrivateInstead')}
      </Text>
      <Text color={colors.semiMuted} lineHeight={1.4} size={14}>
        {t('makePrivateInsteadDescription')}
      </Text>
      <View style={styles.button}>
        <SimpleButton
          height={36}
          onPress={() => router.navigate(getSettingsRoute({ section: 'privacy-safety' }))}
          style="outline"
          textSize={14}
        >
          {t('viewPrivacySettings')}
        </SimpleButton>
      </View>
      <IconButton
        box={44}
        color={colors.muted}
        icon={XThickIcon}
        label={t('close')}
        onPress={onClose}
        size={12}
        style={styles.close}
      />
    </SlideIn>
  );
}

const styles = StyleSheet.create({
  card: { gap: 10, padding: 20, borderRadius: 12 },
  title: { paddingRight: 24 },
  button: { width: 240, maxWidth: '100%', marginTop: 5 },
  close: { position: 'absolute', top: 4, right: 4 },
});
