import { memo, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { maxBy } from '@/core/lists';
import { t } from '@/core/texts/translations';
import { getJobContractRoute } from '@/domain/jobs/getJobContractRoute';
import { findStandingContract } from '@/domain/jobs/jobContractRules';
import type { JobPost } from '@/domain/jobs/jobPost';
import { getJobPostRoute } from '@/domain/jobs/jobPostRoute';
import { JobPostCardInfo } from '@/features/people/cards/JobPostCardInfo';
import { JobProfileCard } from '@/features/people/cards/JobProfileCard';
import { Link } from '@/ui/navigation/Link';
import { ProfileLink } from '@/ui/navigation/ProfileLink';
import { useTheme } from '@/ui/theme/themes';

import { JobProfileCardWork } from '../card/JobProfileCardWork';
import { TextBadge } from './TextBadge';

interface JobPostListItemProps {
  readonly post: JobPost;
  readonly isClient: boolean;
  readonly renderHeaderContent?: (post: JobPost) => ReactNode;
}

/** A job among others, and whether the viewer has applied for it. */
export const JobPostListItem = memo(function JobPostListItem(props: JobPostListItemProps) {
  const { post, isClient, renderHeaderContent } = props;
  const { colors, isMobile } = useTheme();
  const corner = isMobile ? 10 : 15;

  return (
    <View style={[styles.card, { backgroundColor: colors.panel0, borderColor: colors.divider }]}>
      <Link {...getJobPostRoute(post)} style={styles.part}>
        <JobPostCardInfo
          post={post}
          renderHeaderContent={renderHeaderContent}
          showPoster={false}
          size="small"
        />
      </Link>
      <View style={[styles.line, { backgroundColor: colors.divider }]} />
      <ProfileLink slug={post.posterProfile.slug} style={styles.part}>
        <JobProfileCard headshotSize={40} infoSize={12} nameSize={13} profile={post.posterProfile} />
      </ProfileLink>
      <JobProfileCardWork isOwner={isClient} profile={post.posterProfile} showDigitals size="small" />
      <View style={[styles.badge, { top: corner, right: corner }]}>
        <ApplicationBadge post={post} />
      </View>
    </View>
  );
});

function ApplicationBadge({ post }: { readonly post: JobPost }) {
  const { colors } = useTheme();
  const application = getViewerApplication(post);
  if (!application) return null;

  const isDraft = application.status === 'draft';
  return (
    <Link hitSlop={14} {...getJobContractRoute({ jobPostSlug: post.slug, contractId: application.id })}>
      <TextBadge
        bg={colors.panel0}
        color={isDraft ? colors.jobContractUnfinished : colors.accentLight}
        paddingHorizontal={5}
        paddingVertical={2}
        textSize={11}
      >
        {t(isDraft ? 'applicationUnfinished' : 'applicationSent')}
      </TextBadge>
    </Link>
  );
}

/** What the viewer has under way with a post; else how it ended last. */
function getViewerApplication({ viewerContracts }: Pick<JobPost, 'viewerContracts'>) {
  const contracts = viewerContracts ?? []; // older answers leave it out
  return (
    findStandingContract(contracts) ??
    maxBy(contracts, ({ dateFinalized, dateCreated }) => dateFinalized ?? dateCreated)
  );
}

const styles = StyleSheet.create({
  card: { borderWidth: 1, borderRadius: 10, overflow: 'hidden' },
  part: { padding: 12 },
  line: { height: 1 },
  badge: { position: 'absolute' },
});
