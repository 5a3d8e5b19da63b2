import { StyleSheet, View } from 'react-native';

import type { JobContract } from '@/domain/jobs/jobContract';
import type { JobPost } from '@/domain/jobs/jobPost';
import type { Profile } from '@/domain/profile/profile';
import { JobHeadshot } from '@/features/people/headshot/JobHeadshot';

import { JobContractStatusIcon } from './JobContractStatusIcon';

interface HeadshotWithStatusProps {
  readonly profile: Profile;
  readonly size: number;
  readonly contract: Pick<JobContract, 'status' | 'moderationStatus'>;
  readonly post: Pick<JobPost, 'status'>;
}

/** The other side of a contract, and how that stands. */
export function HeadshotWithStatus({ profile, size, contract, post }: HeadshotWithStatusProps) {
  return (
    <View style={styles.place}>
      <JobHeadshot profile={profile} size={size} />
      <View style={styles.status}>
        <JobContractStatusIcon
          moderationStatus={contract.moderationStatus}
          postStatus={post.status}
          status={contract.status}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  place: { alignSelf: 'flex-start' },
  status: { position: 'absolute', right: -2, bottom: -2 },
});
