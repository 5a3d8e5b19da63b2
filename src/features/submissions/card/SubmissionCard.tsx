import { Pressable, StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import type { Submission } from '@/domain/submissions/submission';
import { getSubmissionWorks } from '@/domain/submissions/submissionWorks';
import { OverlappingHeadshots } from '@/features/people/cards/OverlappingHeadshots';
import { WorkFeedHorizontal } from '@/features/photos/rows/WorkFeedHorizontal';
import { getWorkDetailRoute } from '@/navigation/routeHelpers';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { EvenlySplitRow } from '@/ui/theme/EvenlySplitRow';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { getSubmisssionCredits } from '../getSubmisssionCredits';
import { SubmissionVerifiedCreditsBadge } from '../team/SubmissionVerifiedCreditsBadge';

const WORK_HEIGHT = 110;
const MAX_HEADSHOTS = 8;

interface SubmissionCardProps {
  readonly submission: Submission;
  /** Says how many of the team verified their credits. */
  readonly showVerified: boolean;
  readonly onView?: () => void;
  readonly onEdit?: () => void;
}

/** What was submitted: the works, their title and who made them. */
export function SubmissionCard({ submission, showVerified, onView, onEdit }: SubmissionCardProps) {
  const { id, title, workEntries, statusDate } = submission;
  const { colors, invertedColors } = useTheme();
  const collectionId = `submission/${id}`;
  const works = getSubmissionWorks(workEntries, statusDate);
  const { aggCredits, verifiedCount, totalCount } = getSubmisssionCredits(workEntries, statusDate);
  const team = aggCredits.slice(0, MAX_HEADSHOTS).map(({ creditedProfile }) => creditedProfile);

  return (
    <View>
      <View style={{ height: WORK_HEIGHT, backgroundColor: colors.panel1 }}>
        <WorkFeedHorizontal
          align="left"
          collectionId={collectionId}
          getWorkDetailRoute={({ slug }) =>
            getWorkDetailRoute(slug, 'standalone-work-detail', { collectionId })
          }
          showLove={false}
          showPublicationCredit={false}
          workHeight={WORK_HEIGHT}
          works={works}
        />
      </View>
      <View style={styles.content}>
        <Pressable
          accessibilityRole={onView && 'button'}
          disabled={!onView}
          onPress={onView}
          style={styles.info}
        >
          <Text size={15} weight={500}>
            {title || t('untitledSubmission')}
          </Text>
          <View style={styles.team}>
            <OverlappingHeadshots fadeAfterFirst={false} offset={17} profiles={team} size={30} />
            {showVerified ? (
              <SubmissionVerifiedCreditsBadge totalCount={totalCount} verifiedCount={verifiedCount} />
            ) : null}
          </View>
        </Pressable>
        <EvenlySplitRow spacer={10}>
          {onView ? (
            <SimpleButton
              bg={invertedColors.bg}
              color={invertedColors.fg}
              height={36}
              onPress={onView}
              textSize={14}
            >
              {t('view')}
            </SimpleButton>
          ) : null}
          {onEdit ? (
            <SimpleButton height={36} onPress={onEdit} style="outline" textSize={14}>
              {t('edit')}
            </SimpleButton>
          ) : null}
        </EvenlySplitRow>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  content: { gap: 10, padding: 15 },
  info: { gap: 10 },
  team: {
    flexDirection: 'row',
    flexWrap: 'wrap', // the badge may be long in large letters
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 5,
  },
});
