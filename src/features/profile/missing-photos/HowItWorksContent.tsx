import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { getAgencyCount, getMemberCount, getPublisherCount } from '@/domain/profile/memberCounts';
import { EvenlySplitRow } from '@/ui/theme/EvenlySplitRow';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

const ROUND = 10_000;

/** What happens once a profile has its photos. */
export function HowItWorksContent() {
  return (
    <View style={styles.section}>
      <Text accessibilityRole="header" center size={18} weight={600}>
        {t('howItWorksTitle')}
      </Text>
      <View style={styles.steps}>
        <StepItem step={1} title={t('howItWorksAddPhotos')} />
        <StepItem step={2} title={t('howItWorksDirectory')} />
        <StepItem step={3} title={t('howItWorksConnections')} />
      </View>
      <EvenlySplitRow spacer={10}>
        <Figure label={t('membersFigure')} value={Math.floor(getMemberCount() / ROUND) * ROUND} />
        <Figure label={t('publishersFigure')} value={getPublisherCount()} />
        <Figure label={t('agenciesFigure')} value={getAgencyCount()} />
      </EvenlySplitRow>
    </View>
  );
}

function StepItem({ step, title }: { readonly step: number; readonly title: string }) {
  const { colors } = useTheme();
  return (
    <View style={styles.step}>
      <View style={[styles.badge, { backgroundColor: colors.panel3 }]}>
        <Text allowFontScaling={false} center size={14} weight={600}>
          {String(step)}
        </Text>
      </View>
      <Text lineHeight={1.3} size={16} style={styles.title}>
        {title}
      </Text>
    </View>
  );
}

function Figure({ value, label }: { readonly value: number; readonly label: string }) {
  const { colors } = useTheme();
  return (
    <View>
      <Text adjustsFontSizeToFit center numberOfLines={1} size={20} weight={600}>
        {`${value.toLocaleString()}+`}
      </Text>
      <Text center color={colors.mutedText} numberOfLines={1} size={12}>
        {label}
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
