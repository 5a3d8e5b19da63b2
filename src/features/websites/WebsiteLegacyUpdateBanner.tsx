import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { NewIcon } from '@/ui/icons/NewIcon';
import { Heading } from '@/ui/theme/Heading';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

/** Invites the owner of an old website to choose a new look. */
export function WebsiteLegacyUpdateBanner({ onChooseTheme }: { readonly onChooseTheme: () => void }) {
  const { colors } = useTheme();
  return (
    <View style={[styles.panel, { borderColor: colors.divider, backgroundColor: colors.panel1 }]}>
      <NewIcon color={colors.accent} size={34} />
      <Heading center>{t('newThemesAvailable')}</Heading>
      <Text center color={colors.semiMuted} size={15}>
        {t('chooseNewThemeText')}
      </Text>
      <View style={styles.button}>
        <SimpleButton height={42} onPress={onChooseTheme} style="primary">
          {t('chooseNewTheme')}
        </SimpleButton>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { alignItems: 'center', gap: 8, padding: 20, borderWidth: 1, borderRadius: 14 },
  button: { width: 220, marginTop: 8 },
});
