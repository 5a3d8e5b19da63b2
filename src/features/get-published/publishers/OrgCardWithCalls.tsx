import { type ComponentProps, memo } from 'react';
import { StyleSheet, View } from 'react-native';

import type { Profile } from '@/domain/profile/profile';
import { SponsoredLabel } from '@/features/calls/sponsored/SponsoredLabel';
import { ProfileCard } from '@/features/people/cards/ProfileCard';

import { CallForWorkHorizontalList } from '../list/CallForWorkHorizontalList';
import { useOrgCallsFetcher } from '../list/useOrgCallsFetcher';

interface OrgCardWithCallsProps extends Pick<
  ComponentProps<typeof ProfileCard>,
  | 'nameSuffix'
  | 'specialtyName'
  | 'followed'
  | 'followedBack'
  | 'canFollowBack'
  | 'onFollow'
  | 'onUnfollow'
  | 'onInvite'
> {
  readonly org: Profile;
  /** Names the list that the calls are opened from. */
  readonly groupId: string;
  readonly sponsored?: boolean;
  readonly paddingLeft: number;
  readonly refreshKey: string | null;
}

/** One publisher with its calls. */
export const OrgCardWithCalls = memo(function OrgCardWithCalls(props: OrgCardWithCallsProps) {
  const { org, groupId, sponsored = false, paddingLeft, refreshKey, ...cardProps } = props;
  const calls = useOrgCallsFetcher({ slug: org.slug, refreshKey });

  return (
    <View style={styles.card}>
      {sponsored ? <SponsoredLabel paddingLeft={paddingLeft} /> : null}
      <ProfileCard
        {...cardProps}
        {...(sponsored && { hideSpecialty: true, logoWidth: 130, logoHeight: 40 })}
        paddingLeft={paddingLeft}
        profile={org}
        unobstrusiveButtons
      />
      <CallForWorkHorizontalList
        groupId={groupId}
        id={`org-calls-${org.slug}`}
        isVisible
        onRetry={calls.refresh}
        paddingLeft={paddingLeft}
        req={calls.req}
        showLogo={false}
      />
    </View>
  );
});

const styles = StyleSheet.create({ card: { gap: 10 } });
