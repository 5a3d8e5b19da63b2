import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { CommunityFigures } from '@/domain/profile/CommunityFigures';
import { Heading } from '@/ui/theme/Heading';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

/** What happens once a profile has its photos. */
export function HowItWorksContent() {
  return (
    <View style={styles.section}>
      <Heading center>{t('howItWorksTitle')}</Heading>
      <View style={styles.steps}>
        <StepItem step={1} title={t('howItWorksAddPhotos')} />
        <StepItem step={2} title={t('howItWorksDirectory')} />
        <StepItem step={3} title={t('howItWorksConnections')} />
      </View>
      <CommunityFigures labelSize={12} size={20} />
    </View>
  );
}

function StepItem({ step, title }: { readonly step: number; readonly title: string }) {
  const { colors } = useTheme();
  return (
    <View accessible style={styles.step}>
      <View style={[styles.badge, { backgroundColor: colors.panel3 }]}>
        <Text allowFontScaling={false} center weight={600}>
          {String(step)}
        </Text>
      </View>
      <Text lineHeight={1.3} size={16} style={styles.title}>
        {title}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 24 },
  steps: { gap: 14 },
  step: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  badge: { width: 30, height: 30, borderRadius: 15, justifyContent: 'center' },
  title: { flex: 1 },
});
