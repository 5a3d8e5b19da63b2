import { t } from '@/core/texts/translations';
import type { JobContract } from '@/domain/jobs/jobContract';
import type { JobPost } from '@/domain/jobs/jobPost';
import { isScoutingJobType } from '@/domain/jobs/jobPostRules';
import { JobAttachmentPreviewList } from '@/features/jobs/detail/description/JobAttachmentPreviewList';
import { TextWithLinks } from '@/features/rich-text/links/TextWithLinks';
import { ContentWithShowMore } from '@/ui/controls/ContentWithShowMore';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { ProposalSection } from './ProposalSection';

/** A longer text is folded for who has written it. */
const LONG_TEXT = 200;

interface ProposalTextProps {
  readonly jobPost: JobPost;
  readonly contract: JobContract;
  readonly isOwn?: boolean;
  readonly onEdit?: (() => void) | null;
}

/** What an applicant has written and attached. */
export function ProposalText({ jobPost, contract, isOwn = false, onEdit }: ProposalTextProps) {
  const { colors } = useTheme();
  const { initialMessage, attachments } = contract;
  return (
    <ProposalSection
      edit={onEdit ? { label: t('editProposal'), onPress: onEdit } : null}
      title={t(isScoutingJobType(jobPost.jobType) ? 'introduction' : 'proposalDetails')}
    >
      {initialMessage ? (
        <ContentWithShowMore enabled={isOwn && initialMessage.length > LONG_TEXT} maxHeight={120} showLess>
          <Text lineHeight={1.5} size={14}>
            <TextWithLinks body={initialMessage} />
          </Text>
        </ContentWithShowMore>
      ) : (
        <Text color={colors.muted}>{t(isOwn ? 'noneProvidedByYou' : 'noneProvided')}</Text>
      )}
      {attachments.length > 0 ? (
        <JobAttachmentPreviewList attachments={attachments} jobPostSlug={jobPost.slug} />
      ) : null}
    </ProposalSection>
  );
}
