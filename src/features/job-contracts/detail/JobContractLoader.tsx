import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { InvariantError } from '@/core/errors';
import { isLoggedIn } from '@/core/session/session';
import { useSession } from '@/core/session/SessionProvider';
import { t } from '@/core/texts/translations';
import type { JobPost } from '@/domain/jobs/jobPost';
import { getJobPostRoute } from '@/domain/jobs/jobPostRoute';
import { isJobClient } from '@/domain/jobs/jobPostRules';
import { shouldShowJobListSidebar } from '@/features/jobs/client/shouldShowJobListSidebar';
import { TopNavSpacer } from '@/navigation/navDimensions';
import { getJobContractListRoute } from '@/navigation/routeHelpers';
import { LoadingContent } from '@/ui/loading/LoadingContent';
import { ButtonLink } from '@/ui/navigation/ButtonLink';
import { Nav } from '@/ui/navigation/Nav';
import { useTheme } from '@/ui/theme/themes';

import { BesideApplicants } from './BesideApplicants';
import { JobHeader, SmallJobCard } from './JobContractHeader';
import { JobContractMainContent } from './JobContractMainContent';
import { type JobContractAddress, useJobContractPage } from './useJobContractPage';

export function JobContractLoader({ jobPostSlug, contractId }: JobContractAddress) {
  const session = useSession();
  const page = useJobContractPage({ jobPostSlug, contractId });
  const { jobPost, contract, refresh } = page;
  const hasRoom = shouldShowJobListSidebar(useWindowDimensions().width);
  if (!isLoggedIn(session)) return null;
  if (jobPost?.status === 'draft' && !page.isPostLoading) throw new InvariantError('Job post is a draft');

  const isClient = jobPost !== null && isJobClient(jobPost, session);
  const isWide = hasRoom && isClient;
  const isMissing = !jobPost || page.isContractMissing;
  const content =
    jobPost && contract ? (
      <JobContractMainContent
        activity={page.activity}
        contract={contract}
        jobPost={jobPost}
        key={contract.id}
        onRefresh={refresh}
      />
    ) : (
      <Frame
        header={isMissing && jobPost && !isWide ? <JobHeader jobPost={jobPost} /> : null}
        jobPostSlug={jobPostSlug}
      >
        {isMissing ? (
          <LoadingContent req={{ data: null, error: page.error, refresh }}>{() => null}</LoadingContent>
        ) : (
          <Links jobPost={jobPost} showApplications={isClient && !isWide} />
        )}
      </Frame>
    );
  if (!jobPost || !isWide) return content;
  return (
    <BesideApplicants contractId={contractId} post={jobPost}>
      {content}
    </BesideApplicants>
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
      <Nav backFallbackRoute={{ routeName: 'job-post-detail', params: { slug: jobPostSlug } }} touchThrough />
      <TopNavSpacer subnav={!header} />
      {header}
      <View style={styles.center}>{children}</View>
    </View>
  );
}

function Links({
  jobPost,
  showApplications,
}: {
  readonly jobPost: JobPost;
  readonly showApplications: boolean;
}) {
  return (
    <View style={styles.links}>
      <SmallJobCard jobPost={jobPost} />
      {showApplications ? (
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
