import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { StartStepHeading } from '@/ui/steps/StartStepHeading';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { countRecentSubmissions } from '../deleteRules';
import { StepFooter } from './StepFooter';
import type { DeleteStepProps } from './stepProps';

/** Others wait for these submissions, or work on them. */
export function SubmissionsConfirmStep({ wizard, onContinue, onLeave }: DeleteStepProps) {
  const { colors } = useTheme();
  return (
    <View style={styles.column}>
      <StartStepHeading title={t('recentSubmissionActivityOnAccount')} />
      <Text color={colors.semiMuted} lineHeight={1.4} size={16}>
        {t('recentSubmissionsOnYourAccount')}
      </Text>
      <Consequence
        count={countRecentSubmissions(wizard, 'recentUnreviewedSubmissionsCount')}
        kind="pendingSubmissions"
      />
      <Consequence
        count={countRecentSubmissions(wizard, 'recentUnpublishedSubmissionsCount')}
        kind="unpublishedSubmissions"
      />
      <StepFooter
        onContinue={onContinue}
        onLeave={onLeave}
        supportSubject="Help (via delete request recent submission step)"
      />
    </View>
  );
}

interface ConsequenceProps {
  readonly kind: 'pendingSubmissions' | 'unpublishedSubmissions';
  readonly count: number;
}

function Consequence({ kind, count }: ConsequenceProps) {
  const { colors } = useTheme();
  if (count === 0) return null;
  return (
    <View style={styles.consequence}>
      <Text color={colors.fg} lineHeight={1.4} size={16} weight={600}>
        {t(kind, { count })}
      </Text>
      <Text color={colors.semiMuted} lineHeight={1.4} size={16}>
        {t(`${kind}Description`, { count })}
      </Text>
      <Text color={colors.destructiveFg} lineHeight={1.4} size={16}>
        {t(`${kind}Action`, { count })}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({ column: { gap: 25 }, consequence: { gap: 4 } });
