import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { doesCategoryAcceptSubmissions } from '@/domain/calls/callRules';
import type { SubmissionCategory } from '@/domain/calls/submissionCategory';
import type { Profile } from '@/domain/profile/profile';
import type { Submission } from '@/domain/submissions/submission';
import { PublisherProInsightsContent } from '@/features/calls/insights/PublisherProInsightsContent';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { CallStartButton } from '../CallStartButton';
import { OrgMasthead } from './OrgMasthead';

const LONG_TITLE = 20;

interface CallForWorkDetailTopProps {
  readonly org: Profile;
  readonly category: SubmissionCategory;
  /** What the member began to submit to the call. */
  readonly unfinishedSubmission: Submission | null;
  /** A submission is being started. */
  readonly startLoading: boolean;
  readonly onStartSubmission: () => void;
}

/** Whose call it is, what it is called, on which terms, and the way in. */
export function CallForWorkDetailTop(props: CallForWorkDetailTopProps) {
  const { org, category, unfinishedSubmission, startLoading, onStartSubmission } = props;
  const { colors } = useTheme();
  const { title } = category;
  const acceptsSubmissions = doesCategoryAcceptSubmissions(category, org);

  return (
    <View style={styles.top}>
      <OrgMasthead org={org} />
      <Text caps color={colors.slightlyMuted} size={16} style={styles.kind} weight={500}>
        {t('callForWork')}
      </Text>
      <View style={styles.title}>
        <Text
          accessibilityRole="header"
          center
          lineHeight={1.1}
          size={title.length > LONG_TITLE ? 20 : 26}
          weight={600}
        >
          {title}
        </Text>
      </View>
      {acceptsSubmissions ? (
        <>
          <View style={styles.start}>
            <CallStartButton
              category={category}
              hasUnfinishedSubmission={unfinishedSubmission !== null}
              onStart={onStartSubmission}
              startLoading={startLoading}
            />
          </View>
          <View style={styles.insights}>
            <PublisherProInsightsContent
              align="center"
              category={category}
              excludePadding={false}
              orgProfile={org}
            />
          </View>
        </>
      ) : (
        <View style={styles.noStart} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  top: { alignItems: 'center' },
  kind: { paddingTop: 30, paddingBottom: 4 },
  title: { maxWidth: 500, paddingHorizontal: 20, overflow: 'hidden' },
  start: { width: 300, maxWidth: '100%', padding: 20 },
  noStart: { height: 40 },
  insights: { width: '100%', minHeight: 50, paddingBottom: 20 },
});
