import { StyleSheet, View } from 'react-native';

import { getJobPostRoute } from '@/domain/jobs/jobPostRoute';
import { JobPostCardInfo, type JobPostCardInfoProps } from '@/features/people/cards/JobPostCardInfo';
import { Link } from '@/ui/navigation/Link';
import { useTheme } from '@/ui/theme/themes';

import { JobProfileCardWork } from './JobProfileCardWork';

interface JobPostCardProps extends JobPostCardInfoProps {
  readonly isClient?: boolean;
  /** Opens the post on a press. */
  readonly link?: boolean;
}

/** A job, who offers it, and what they have done. */
export function JobPostCard({ isClient, link, ...infoProps }: JobPostCardProps) {
  const { post, size } = infoProps;
  const { colors } = useTheme();
  const info = <JobPostCardInfo {...infoProps} />;

  return (
    <View style={[styles.card, { backgroundColor: colors.panel0, borderColor: colors.divider }]}>
      {link ? (
        <Link {...getJobPostRoute(post)} style={styles.info}>
          {info}
        </Link>
      ) : (
        <View style={styles.info}>{info}</View>
      )}
      <JobProfileCardWork isOwner={isClient} profile={post.posterProfile} showDigitals size={size} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { borderWidth: 1, borderRadius: 10, overflow: 'hidden' },
  info: { padding: 15 },
});
