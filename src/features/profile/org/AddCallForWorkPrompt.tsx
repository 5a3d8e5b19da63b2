import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { getAddCallForWorkRoute } from '@/navigation/routeHelpers';
import { ButtonLink } from '@/ui/navigation/ButtonLink';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

/** Reminds a publisher that nobody can submit anything yet. */
export function AddCallForWorkPrompt({ orgSlug }: { readonly orgSlug: string }) {
  const { colors } = useTheme();
  return (
    <View style={[styles.panel, { backgroundColor: colors.panel1 }]}>
      <Text center color={colors.mutedText} weight={500}>
        {t('noOpenCallsForWork')}
      </Text>
      <View style={styles.button}>
        <ButtonLink
          {...getAddCallForWorkRoute({ orgSlug })}
          buttonStyle="primary"
          height={36}
          textSize={14}
          textWeight={600}
        >
          {t('addCallForWork')}
        </ButtonLink>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  panel: {
    width: '100%',
    maxWidth: 300,
    minHeight: 140,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 15,
    padding: 20,
    borderRadius: 10,
  },
  button: { width: 220, maxWidth: '100%' },
});
