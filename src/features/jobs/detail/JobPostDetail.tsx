import { StyleSheet, View } from 'react-native';

import { useSession } from '@/core/session/SessionProvider';
import { t } from '@/core/texts/translations';
import type { JobPost } from '@/domain/jobs/jobPost';
import { isJobClient, isScoutingJobType } from '@/domain/jobs/jobPostRules';
import { hasLeftPelgra } from '@/domain/profile/profileRules';
import { useProfileDetailFetcher } from '@/domain/profile/useProfileDetailFetcher';
import { useAdminModeToggle } from '@/member/staff/useAdminModeToggle';
import { Heading } from '@/ui/theme/Heading';
import { useTheme } from '@/ui/theme/themes';

import { JobPostDescription } from './description/JobPostDescription';
import { JobPostAboutClient } from './JobPostAboutClient';
import { JobPostDatesTimeline } from './JobPostDatesTimeline';
import { JobPostHistory } from './JobPostHistory';
import { JobPostOtherPosts } from './JobPostOtherPosts';
import { JobPostQuestions } from './JobPostQuestions';
import { JobPostReviewReasons } from './JobPostReviewReasons';

interface JobPostDetailProps {
  readonly jobPost: JobPost;
  /** A new one loads again what belongs to the post. */
  readonly refreshKey: number;
  readonly showOtherPosts?: boolean;
}

/** All that a job post says below its card. */
export function JobPostDetail({ jobPost, refreshKey, showOtherPosts }: JobPostDetailProps) {
  const { colors } = useTheme();
  const session = useSession();
  const [isAdminMode] = useAdminModeToggle();
  const isClient = isJobClient(jobPost, session);
  const { posterProfile, jobType, underReviewReason } = jobPost;
  const { data: poster } = useProfileDetailFetcher(posterProfile.slug, posterProfile, { revalidate: false });
  const divider = <View style={[styles.divider, { backgroundColor: colors.divider }]} />;

  return (
    <View style={styles.sections}>
      <View style={styles.section}>
        <Heading>{t('jobDetail')}</Heading>
        <JobPostDescription jobPost={jobPost} />
      </View>
      {hasLeftPelgra(posterProfile) && !isClient ? null : (
        <View style={styles.section}>
          <Heading>{t('aboutTheClient')}</Heading>
          {poster?.detail ? (
            <JobPostAboutClient
              detail={poster.detail}
              isClient={isClient}
              jobPost={jobPost}
              profile={poster}
            />
          ) : null}
        </View>
      )}
      {poster?.detail ? (
        <>
          {isScoutingJobType(jobType) ? null : <JobPostDatesTimeline isClient={isClient} post={jobPost} />}
          {isAdminMode && underReviewReason ? <JobPostReviewReasons reasons={underReviewReason} /> : null}
          <View style={styles.section}>
            <Heading>{t('questions')}</Heading>
            <JobPostQuestions isClient={isClient} jobPost={jobPost} />
          </View>
          {showOtherPosts ? (
            <JobPostOtherPosts
              introContent={<View style={styles.intro}>{divider}</View>}
              jobPost={jobPost}
              refreshKey={refreshKey}
            />
          ) : null}
          {divider}
          <JobPostHistory isClient={isClient} jobPost={jobPost} key={`${refreshKey}/${jobPost.status}`} />
        </>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  sections: { gap: 40 },
  section: { gap: 20 },
  intro: { marginBottom: 40 },
  divider: { height: 1 },
});
