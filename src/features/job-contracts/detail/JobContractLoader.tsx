import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { InvariantError, isGoneError } from '@/core/errors';
import { isLoggedIn } from '@/core/session/session';
import { useSession } from '@/core/session/SessionProvider';
import { t } from '@/core/texts/translations';
import { isSupportAdmin } from '@/domain/profile/permissions';
import { shouldShowJobListSidebar } from '@/features/jobs/client/shouldShowJobListSidebar';
import { useCombinedJobContractChangeLogEntryProps } from '@/features/jobs/contract/logs/useCombinedJobContractChangeLogEntryProps';
import { useJobContractFetcher } from '@/features/jobs/contract/useJobContractFetcher';
import { useJobContractNotificationWatcher } from '@/features/jobs/contract/useJobContractNotificationWatcher';
import { useJobPostFetcher } from '@/features/jobs/contract/useJobPostFetcher';
import type { JobPost } from '@/features/jobs/jobPost';
import { getJobPostRoute } from '@/features/jobs/jobPostRoute';
import { isJobClient } from '@/features/jobs/jobPostRules';
import { useRefocused } from '@/navigation/focus';
import { TopNavSpacer } from '@/navigation/navDimensions';
import { getJobContractListRoute } from '@/navigation/routeHelpers';
import { ButtonLink } from '@/ui/navigation/ButtonLink';
import { Nav } from '@/ui/navigation/Nav';
import { LoadingContent } from '@/ui/theme/LoadingContent';
import { useTheme } from '@/ui/theme/themes';

import { BesideApplicants } from './BesideApplicants';
import { JobHeader, SmallJobCard } from './JobContractHeader';
import { JobContractMainContent } from './JobContractMainContent';

interface JobContractLoaderProps {
  readonly jobPostSlug: string;
  /** Without one, the page leads to all applications. */
  readonly contractId: number | null;
}

export function JobContractLoader({ jobPostSlug, contractId }: JobContractLoaderProps) {
  const session = useSession();
  const post = useJobPostFetcher({ jobPostSlug });
  const contractRequest = useJobContractFetcher({ contractId });
  // What the service no longer shows to this member makes room; any other failure leaves it in sight.
  const jobPost = isGoneError(post.error) ? null : post.data;
  const stored = isGoneError(contractRequest.error) ? null : contractRequest.data;
  // A link may name a contract of another post.
  const contract = stored?.jobPostId === jobPost?.id ? stored : null;
  const [activity, refreshActivity] = useCombinedJobContractChangeLogEntryProps({
    contract,
    jobPost,
    isClient: jobPost !== null && isJobClient(jobPost, session),
    isSupport: isSupportAdmin(session),
  });

  const refresh = () => {
    void contractRequest.refresh();
    void post.refresh();
    void refreshActivity();
  };
  useRefocused(refresh);
  useJobContractNotificationWatcher({ contractId, jobPostSlug, hideNotification: true, onReceived: refresh });
  const isWide = shouldShowJobListSidebar(useWindowDimensions().width);
  if (!isLoggedIn(session)) return null;
  if (jobPost?.status === 'draft' && !post.loading) throw new InvariantError('Job post is a draft');

  if (jobPost && contract) {
    const content = (
      <JobContractMainContent
        activity={activity ?? []}
        contract={contract}
        jobPost={jobPost}
        key={contract.id}
        onRefresh={refresh}
      />
    );
    if (!isWide || !isJobClient(jobPost, session)) return content;
    return (
      <BesideApplicants contractId={contractId} post={jobPost}>
        {content}
      </BesideApplicants>
    );
  }
  const isMissing = !jobPost || (contractId !== null && !stored);
  const error = post.error ?? contractRequest.error;
  return (
    <Frame header={isMissing && jobPost ? <JobHeader jobPost={jobPost} /> : null} jobPostSlug={jobPostSlug}>
      {isMissing ? (
        <LoadingContent req={{ data: null, error, refresh }}>{() => null}</LoadingContent>
      ) : (
        <Links jobPost={jobPost} />
      )}
    </Frame>
  );
}

interface FrameProps {
  readonly jobPostSlug: string;
  /** Where it is going to stay. */
  readonly header: ReactNode;
  readonly children: ReactNode;
}

function Frame({ jobPostSlug, header, children }: FrameProps) {
  const { colors } = useTheme();
  return (
    <View style={[styles.screen, { backgroundColor: colors.bg }]}>
      <Nav backFallbackRoute={{ routeName: 'job-post-detail', params: { slug: jobPostSlug } }} />
      <TopNavSpacer />
      {header}
      <View style={styles.center}>{children}</View>
    </View>
  );
}

function Links({ jobPost }: { readonly jobPost: JobPost }) {
  const isClient = isJobClient(jobPost, useSession());
  return (
    <View style={styles.links}>
      <SmallJobCard jobPost={jobPost} />
      {isClient ? (
        <ButtonLink buttonStyle="filled" {...getJobContractListRoute({ jobPostSlug: jobPost.slug })}>
          {t('viewApplications')}
        </ButtonLink>
      ) : null}
      <ButtonLink buttonStyle="outline" {...getJobPostRoute(jobPost)}>
        {t('viewPost')}
      </ButtonLink>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  center: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  links: { width: '100%', maxWidth: 450, gap: 10, padding: 20 },
});
