import { StyleSheet } from 'react-native';

import type { ApiClient } from '@/core/api/ApiClient';
import { useFetcher } from '@/core/requests/useFetcher';
import { timeAgo } from '@/core/texts/dates';
import { t } from '@/core/texts/translations';
import { useAsTimePasses } from '@/core/texts/useAsTimePasses';
import { jobContractStatuses } from '@/core/vocabulary/enums';
import { getJobContractRoute } from '@/domain/jobs/getJobContractRoute';
import type { JobContract } from '@/domain/jobs/jobContract';
import {
  fetchContractsByApplicantAndClient,
  JOB_CONTRACTS,
  type JobContractAndPost,
} from '@/domain/jobs/jobContractApi';
import { getLatestValidChangeLogItem } from '@/domain/jobs/jobContractRules';
import type { JobPost } from '@/domain/jobs/jobPost';
import { JobPostTitleText } from '@/domain/jobs/JobPostTitleText';
import { Link } from '@/ui/navigation/Link';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { getJobContractLatestActivityTextForClient } from '../getJobContractLatestActivityTextForClient';
import { ProposalSection } from './ProposalSection';

interface OtherApplicationsProps {
  readonly jobPost: JobPost;
  readonly contract: JobContract;
}

/** What else the applicant has sent to this client. */
export function OtherApplications({ jobPost, contract }: OtherApplicationsProps) {
  const parties = {
    clientSlug: jobPost.posterProfile.slug,
    applicantSlug: contract.applicantProfile.slug,
  };
  const { req } = useFetcher(fetchSentContracts, parties, { about: JOB_CONTRACTS });
  const others = req.data?.filter((other) => other.contract.id !== contract.id) ?? [];
  if (others.length === 0) return null;

  return (
    <ProposalSection title={t('moreFromApplicant')}>
      {others.map((other) => (
        <OtherApplication key={other.contract.id} {...other} />
      ))}
    </ProposalSection>
  );
}

function OtherApplication({ contract, post }: JobContractAndPost) {
  const { colors } = useTheme();
  const activity = useAsTimePasses(() => getActivity(contract, post));
  return (
    <Link
      {...getJobContractRoute({ jobPostSlug: post.slug, contractId: contract.id })}
      style={[styles.card, { borderColor: colors.divider }]}
    >
      <JobPostTitleText post={post} primaryWeight={500} secondaryColor={colors.fg} size={14} />
      <Text color={colors.muted} numberOfLines={1} size={12}>
        {activity}
      </Text>
    </Link>
  );
}

function getActivity(contract: JobContract, post: JobPost): string {
  const latestItem = getLatestValidChangeLogItem(contract);
  const date = contract.dateApplicantLastActivity ?? contract.dateCreated;
  const text = getJobContractLatestActivityTextForClient({ latestItem, contract, post });
  return [timeAgo({ date, suffix: '' }), text].filter(Boolean).join(' · ');
}

async function fetchSentContracts(
  apiClient: ApiClient,
  sides: { readonly clientSlug: string; readonly applicantSlug: string },
) {
  const { contractsWithPosts } = await fetchContractsByApplicantAndClient(apiClient, {
    ...sides,
    includeManagedRepContracts: true,
    statuses: jobContractStatuses.filter((status) => status !== 'draft').join(','),
    offset: 0,
    limit: 10,
  });
  return contractsWithPosts;
}

const styles = StyleSheet.create({ card: { gap: 5, padding: 15, borderWidth: 1, borderRadius: 10 } });
