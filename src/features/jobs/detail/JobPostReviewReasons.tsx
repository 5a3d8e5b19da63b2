import { StyleSheet, View } from 'react-native';

import { snakeCaseToSpaceCase, ucFirst } from '@/core/texts/strings';
import { t } from '@/core/texts/translations';
import { AdminIcon } from '@/ui/icons/AdminIcon';
import { Heading } from '@/ui/theme/Heading';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

/** Tells staff why a post waits for them; the reasons are codes with commas between them. */
export function JobPostReviewReasons({ reasons }: { readonly reasons: string }) {
  const { colors } = useTheme();
  return (
    <View>
      <View style={styles.heading}>
        <Heading>{t('underReviewReasons')}</Heading>
        <AdminIcon color={colors.muted} size={16} />
        <Text color={colors.muted} size={12}>
          {t('adminOnly')}
        </Text>
      </View>
      <View style={[styles.box, { borderColor: colors.divider }]}>
        {reasons.split(',').map((reason) => (
          <Text key={reason} lineHeight={1.4}>
            {ucFirst(snakeCaseToSpaceCase(reason.trim()))}
          </Text>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  heading: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 6, marginBottom: 20 },
  box: { borderWidth: 1, borderRadius: 10, padding: 15 },
});
