import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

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
import { SmallJobCard } from './JobContractHeader';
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
  // A link may name a contract of another post.
  const contract = contractRequest.data?.jobPostId === post.data?.id ? contractRequest.data : null;
  const [activity, refreshActivity] = useCombinedJobContractChangeLogEntryProps({
    contract,
    jobPost: post.data,
    isClient: post.data !== null && isJobClient(post.data, session),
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

  if (post.data && contract) {
    const content = (
      <JobContractMainContent
        activity={activity ?? []}
        contract={contract}
        jobPost={post.data}
        key={contract.id}
        onRefresh={refresh}
      />
    );
    if (!isWide || !isJobClient(post.data, session)) return content;
    return (
      <BesideApplicants contractId={contractId} post={post.data}>
        {content}
      </BesideApplicants>
    );
  }
  const isLoading = !post.data || (contractId !== null && !contractRequest.data);
  const error = post.error ?? contractRequest.error;
  return (
    <Frame jobPostSlug={jobPostSlug}>
      {isLoading || !post.data ? (
        <LoadingContent req={{ data: null, error, refresh }}>{() => null}</LoadingContent>
      ) : (
        <Links jobPost={post.data} />
      )}
    </Frame>
  );
}

function Frame({ jobPostSlug, children }: { readonly jobPostSlug: string; readonly children: ReactNode }) {
  const { colors } = useTheme();
  return (
    <View style={[styles.screen, { backgroundColor: colors.bg }]}>
      <Nav backFallbackRoute={{ routeName: 'job-post-detail', params: { slug: jobPostSlug } }} />
      <TopNavSpacer />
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
