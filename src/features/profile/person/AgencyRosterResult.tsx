import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { getProfileRoute } from '@/navigation/routeHelpers';
import { CheckThickIcon } from '@/ui/icons/CheckThickIcon';
import { XThinIcon } from '@/ui/icons/XThinIcon';
import { ButtonLink } from '@/ui/navigation/ButtonLink';
import { Alert } from '@/ui/theme/Alert';
import { SlideIn } from '@/ui/theme/SlideIn';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

interface AgencyRosterResultProps {
  readonly agencySlug: string;
  readonly firstName: string;
  readonly result: 'verified' | 'rejected';
}

/** What the agency's answer did; it takes the place of the question. */
export function AgencyRosterResult({ agencySlug, firstName, result }: AgencyRosterResultProps) {
  const { colors } = useTheme();
  const isVerified = result === 'verified';
  const Icon = isVerified ? CheckThickIcon : XThinIcon;
  const outcome = t(isVerified ? 'addedToYourRoster' : 'markedAsNotRepresented', { name: firstName });
  return (
    <SlideIn delay={32} style={styles.panel}>
      <View style={[styles.circle, { backgroundColor: isVerified ? colors.approveButtonBg : colors.muted }]}>
        <Icon color={colors.defaultButtonFg} size={18} />
      </View>
      <Alert says={outcome}>
        <Text center size={16} weight={600}>
          {outcome}
        </Text>
      </Alert>
      <View style={styles.button}>
        <ButtonLink buttonStyle="outline" {...getProfileRoute(agencySlug)}>
          {t('viewRoster')}
        </ButtonLink>
      </View>
    </SlideIn>
  );
}

const styles = StyleSheet.create({
  panel: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 15,
    padding: 20,
  },
  circle: { width: 36, height: 36, borderRadius: 18, alignItems: 'center', justifyContent: 'center' },
  button: { width: 200 },
});
