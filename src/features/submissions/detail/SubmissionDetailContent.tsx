import { StyleSheet, View } from 'react-native';

import { getDefaultOrgForRep } from '@/core/session/managedProfiles';
import { t } from '@/core/texts/translations';
import { createStoredItem } from '@/domain/submissions/attachmentItems';
import type { Submission } from '@/domain/submissions/submission';
import { ContentWithShowMore } from '@/ui/controls/ContentWithShowMore';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { SubmissionAttachmentList } from '../attachments/SubmissionAttachmentList';
import { SubmissionTimeline } from '../card/SubmissionTimeline';
import { SubmissionUpsellOptedOutInfo } from '../decision/SubmissionUpsellOptedOutInfo';
import { getAvailableTearSheets } from '../getAvailableTearSheets';
import { getSubmisssionCredits } from '../getSubmisssionCredits';
import { SubmissionContext } from '../SubmissionContext';
import { SubmissionTeamCredits } from '../team/SubmissionTeamCredits';
import { SubmissionTeamPastWork } from '../works/SubmissionTeamPastWork';
import { SubmissionWardrobeCredits } from '../works/SubmissionWardrobeCredits';
import type { WorksAndDetailProps } from '../works/SubmissionWorksAndDetailContent';
import { DetailSection } from './DetailSection';
import { SubmissionCallInfo } from './SubmissionCallInfo';
import { SubmissionInfoTable } from './SubmissionInfoTable';
import { SubmissionStatusRow } from './SubmissionStatusRow';

/** Longer statements are cut at first. */
const SHORT_STATEMENT = 100;

interface SubmissionDetailContentProps extends Omit<WorksAndDetailProps, 'isSidebar'> {
  /** What the column stands on, as "#rrggbb". */
  readonly bg: string;
}

/** All about a submission but its works. */
export function SubmissionDetailContent(props: SubmissionDetailContentProps) {
  const { viewerSession, submission, teamInvite, bg, refreshInvite } = props;
  const { id, status, statusDate, submitter, workEntries, attachments } = submission;
  const { aggCredits } = getSubmisssionCredits(workEntries, statusDate);
  const tearSheets = getAvailableTearSheets(submission);
  const isSubmitter = submitter.id === viewerSession.profile.id;

  return (
    <View style={styles.column}>
      {tearSheets.length > 0 ? (
        <DetailSection title={t('tearSheets')}>
          <SubmissionAttachmentList
            items={tearSheets.map(createStoredItem)}
            submissionId={id}
            type="tearsheet"
          />
        </DetailSection>
      ) : null}
      <DetailSection title={t('teamCredits')}>
        <SubmissionTeamCredits
          aggCredits={aggCredits}
          refreshInvite={refreshInvite}
          submission={submission}
          teamInvite={teamInvite}
        />
        {status === 'unfinished' ? null : (
          <View style={styles.pastWork}>
            <Text size={12} weight={500}>
              {t('teamsPastWork')}
            </Text>
            <View style={styles.strip}>
              <SubmissionTeamPastWork
                aggCredits={aggCredits}
                submissionId={id}
                submitterOrg={isSubmitter ? getDefaultOrgForRep(viewerSession.detail) : null}
              />
            </View>
          </View>
        )}
      </DetailSection>
      <DetailSection title={t('wardrobeCredits')}>
        <SubmissionWardrobeCredits bg={bg} submission={submission} />
      </DetailSection>
      {attachments.length > 0 ? (
        <DetailSection title={t('attachments')}>
          <SubmissionAttachmentList
            items={attachments.map(createStoredItem)}
            submissionId={id}
            type="attachment"
          />
        </DetailSection>
      ) : null}
      <DetailSection title={t('statement')}>
        <Statement bg={bg} text={submission.description} />
      </DetailSection>
      <Progress submission={submission} />
      <DetailSection title={t('callForWork')}>
        <SubmissionCallInfo submission={submission} />
      </DetailSection>
      <DetailSection title={t('additionalInfo')}>
        <SubmissionInfoTable submission={submission} />
      </DetailSection>
      {submission.optOutUpsells ? (
        <SubmissionContext
          forProfile={submitter}
          refreshInvite={refreshInvite}
          submission={submission}
          teamInvite={teamInvite}
        >
          <SubmissionUpsellOptedOutInfo />
        </SubmissionContext>
      ) : null}
    </View>
  );
}

function Statement({ text, bg }: { readonly text: string | null; readonly bg: string }) {
  const { colors } = useTheme();
  if (!text) {
    return (
      <Text color={colors.muted} size={14}>
        {t('none')}
      </Text>
    );
  }
  return (
    <ContentWithShowMore
      bg={bg}
      enabled={text.length > SHORT_STATEMENT}
      maxHeight={100}
      moreColor={colors.offFg}
    >
      <Text lineHeight={1.4} size={14}>
        {text}
      </Text>
    </ContentWithShowMore>
  );
}

function Progress({ submission }: { readonly submission: Submission }) {
  const { status } = submission;
  switch (status) {
    case 'submitted':
    case 'accepted':
    case 'published':
    case 'completed':
      return (
        <DetailSection
          aside={status === 'submitted' ? <SubmissionStatusRow status={status} /> : null}
          title={t('timeline')}
        >
          <SubmissionTimeline submission={submission} />
        </DetailSection>
      );
    default:
      return (
        <DetailSection title={t('status')}>
          <SubmissionStatusRow status={status} />
        </DetailSection>
      );
  }
}

const styles = StyleSheet.create({
  column: { gap: 30, padding: 20 },
  pastWork: { gap: 10, marginTop: 10 },
  strip: { borderRadius: 10, overflow: 'hidden' },
});
