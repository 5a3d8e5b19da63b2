import { StyleSheet, View } from 'react-native';

import { JobHeadshot } from '../headshot/JobHeadshot';
import { ProfileNameAndInfo, type ProfileNameAndInfoProps } from './ProfileNameAndInfo';

interface JobProfileCardProps extends Pick<
  ProfileNameAndInfoProps,
  'profile' | 'nameSize' | 'infoSize' | 'showInstagramFollowerCount'
> {
  readonly headshotSize: number;
}

/** Who offers or wants a job, in one row. */
export function JobProfileCard({ headshotSize, ...infoProps }: JobProfileCardProps) {
  return (
    <View style={styles.row}>
      <JobHeadshot profile={infoProps.profile} size={headshotSize} />
      <View style={styles.info}>
        <ProfileNameAndInfo {...infoProps} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  info: { flex: 1 },
});
