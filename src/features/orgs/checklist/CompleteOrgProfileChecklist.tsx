import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { t } from '@/core/texts/translations';
import { RejectedLevel, SubmittedLevel } from '@/core/vocabulary/enums';
import type { Profile, ProfileDetail } from '@/domain/profile/profile';
import { useAutomaticReviewSubmission } from '@/domain/profile/useAutomaticReviewSubmission';
import { ChecklistItem, TASK_GAP } from '@/ui/controls/Checklist';
import { ProgressBar } from '@/ui/controls/ProgressBar';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { getOrgProfileChecklist } from './orgProfileChecklist';
import { OrgProfileReviewStatusContent } from './OrgProfileReviewStatusContent';

interface CompleteOrgProfileChecklistProps {
  readonly orgProfile: Profile;
  readonly orgDetail: ProfileDetail | null | undefined;
  readonly orgInfoSubmitted: boolean;
  readonly containerStyle?: StyleProp<ViewStyle>;
  readonly onRefresh?: () => unknown;
}

/** What is left to do before an organisation is reviewed; once it is done, the organisation goes to review by itself. */
export function CompleteOrgProfileChecklist(props: CompleteOrgProfileChecklistProps) {
  const { orgProfile, containerStyle, onRefresh } = props;
  const { colors } = useTheme();
  const { tasks, progressPercent } = getOrgProfileChecklist(props);
  const isInReview = [SubmittedLevel, RejectedLevel].includes(orgProfile.securityLevel);
  const isSubmitting = useAutomaticReviewSubmission({
    orgProfile,
    isReady: progressPercent === 100 && !isInReview,
    onRefresh,
  });

  return (
    <View style={containerStyle}>
      <View style={[styles.card, { borderColor: colors.darkDivider }, isSubmitting && styles.busy]}>
        {isInReview ? <OrgProfileReviewStatusContent onRefresh={onRefresh} profile={orgProfile} /> : null}
        {isInReview && progressPercent === 100 ? null : (
          <View style={styles.tasks}>
            <Text accessibilityRole="header" center size={16} weight={600}>
              {t('finishBusinessProfile')}
            </Text>
            <Text center color={colors.semiMuted} lineHeight={1.4}>
              {t('finishBusinessProfileReason')}
            </Text>
            <ProgressBar fill="gradient" height={5} percent={progressPercent} />
            <View style={styles.items}>
              {tasks.map((task) => (
                <ChecklistItem key={task.name} task={task}>
                  {t(task.name)}
                </ChecklistItem>
              ))}
            </View>
          </View>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 30, padding: 20, borderWidth: 1, borderRadius: 10 },
  busy: { opacity: 0.5 },
  tasks: { gap: 10 },
  items: { width: 210, maxWidth: '100%', alignSelf: 'center', gap: TASK_GAP, paddingTop: 10 },
});
