import { StyleSheet, View } from 'react-native';

import { useSession } from '@/core/session/SessionProvider';
import type { JobPost } from '@/domain/jobs/jobPost';
import { getJobPostRoute } from '@/domain/jobs/jobPostRoute';
import { isJobClient } from '@/domain/jobs/jobPostRules';
import { JobPostTitleText } from '@/domain/jobs/JobPostTitleText';
import { getCleanProfileName } from '@/domain/profile/profileNames';
import { JobHeadshot } from '@/features/people/headshot/JobHeadshot';
import { useAdminModeToggle } from '@/member/staff/useAdminModeToggle';
import { useNavDimensions } from '@/navigation/navDimensions';
import { ChevronRightIcon } from '@/ui/icons/ChevronRightIcon';
import { Link } from '@/ui/navigation/Link';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

/** Names the job above a contract, for the side that looks. */
export function JobHeader({ jobPost }: { readonly jobPost: JobPost }) {
  const isClient = isJobClient(jobPost, useSession());
  return isClient ? <JobPostHeaderForClient jobPost={jobPost} /> : <SmallJobCard jobPost={jobPost} />;
}

/** Names a job, and who offers it. */
export function SmallJobCard({ jobPost }: { readonly jobPost: JobPost }) {
  const { colors } = useTheme();
  const { subnavHeight } = useNavDimensions();
  return (
    <View style={[styles.card, { minHeight: subnavHeight }]}>
      <JobPostTitleText
        align="center"
        numberOfLines={1}
        post={jobPost}
        secondaryColor={colors.fg}
        size={14}
      />
      <Poster jobPost={jobPost} />
    </View>
  );
}

/** Leads the client back to the post that the applications are for. */
export function JobPostHeaderForClient({ jobPost }: { readonly jobPost: JobPost }) {
  const { colors } = useTheme();
  const { subnavHeight } = useNavDimensions();
  const [isAdminMode] = useAdminModeToggle();
  return (
    <Link {...getJobPostRoute(jobPost)} style={[styles.card, { minHeight: subnavHeight }]}>
      <View style={styles.row}>
        <JobPostTitleText
          align="center"
          numberOfLines={1}
          post={jobPost}
          secondaryColor={colors.fg}
          size={14}
        />
        <ChevronRightIcon color={colors.semiMuted} size={10} />
      </View>
      {isAdminMode ? <Poster jobPost={jobPost} /> : null}
    </Link>
  );
}

function Poster({ jobPost: { posterProfile: poster } }: { readonly jobPost: JobPost }) {
  const { colors } = useTheme();
  return (
    <View style={styles.row}>
      <JobHeadshot profile={poster} size={24} />
      <Text color={colors.semiMuted} numberOfLines={1} size={12} weight={500}>
        {getCleanProfileName(poster)}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    marginHorizontal: 60, // beside the arrow and the menu
    alignItems: 'center',
    justifyContent: 'center',
    gap: 5,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 5 },
});
