import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { getOwn } from '@/core/store/keyedRecord';
import type { ConnectionRequest } from '@/domain/profile/profileNetworkApi';
import { useLimitedMemberInfoModal } from '@/member/limited/useLimitedMemberInfoModal';
import { FadeIn } from '@/platform/FadeIn';
import { useTheme } from '@/ui/theme/themes';

import { useProfilesFollowed } from '../useProfilesFollowed';
import { markRequest, SHOWN_REQUESTS, startRequestRows } from './answeredRequests';
import { ConnectionRequestItem } from './ConnectionRequestItem';

interface ConnectionRequestListProps {
  readonly profilesWithWorks: readonly ConnectionRequest[];
  /** Told how many more were answered here; fewer after a second thought. */
  readonly onResponded: (change: number) => void;
  /** Asks for more invitations. */
  readonly onNearEnd: () => void;
}

const FEW = 10;

/** The next invitations, to be answered in place. */
export function ConnectionRequestList(props: ConnectionRequestListProps) {
  const { profilesWithWorks, onResponded, onNearEnd } = props;
  const { colors } = useTheme();
  const profiles = profilesWithWorks.map(({ profile }) => profile);
  const ids = profiles.map(({ id }) => id);
  const { followedSet, declinedSet, ...actions } = useProfilesFollowed(profiles);
  const [limitedMemberInfoModal, check] = useLimitedMemberInfoModal();
  const isDeclined = (slug: string) => getOwn(declinedSet, slug) ?? false;
  const answered = profiles.filter(({ id, slug }) => followedSet[id] === true || isDeclined(slug));
  const [rows, setRows] = useState(() => startRequestRows(ids, new Set(answered.map(({ id }) => id))));
  const [firstIds] = useState(rows.visible);
  const mark = (id: number, isAnswered: boolean) =>
    setRows((old) => markRequest(old, { id, isAnswered }, ids));

  const respondedCount = rows.answeredHere.size;
  const reportedCount = useRef(0);
  const report = useEffectEvent(onResponded);
  useEffect(() => {
    if (respondedCount !== reportedCount.current) report(respondedCount - reportedCount.current);
    reportedCount.current = respondedCount;
  }, [respondedCount]);

  const waitingCount = profiles.length - answered.length;
  const lastWaitingCount = useRef(waitingCount);
  const askForMore = useEffectEvent(onNearEnd);
  useEffect(() => {
    if (waitingCount < FEW && waitingCount < lastWaitingCount.current) askForMore();
    lastWaitingCount.current = waitingCount;
  }, [waitingCount]);

  const shown = rows.visible.flatMap((id) => profiles.find((profile) => profile.id === id) ?? []);
  return (
    <>
      {shown.slice(0, SHOWN_REQUESTS).map((profile, index) => {
        const { id, slug } = profile;
        const row = (
          <ConnectionRequestItem
            declinedSet={declinedSet}
            followedSet={followedSet}
            onDecline={() => {
              void actions.decline(slug);
              mark(id, true);
            }}
            onFollow={() =>
              void check({
                source: 'follow',
                opts: { redirectIfLoggedOut: true },
                onSuccess: () => {
                  void actions.follow(id);
                  mark(id, true);
                },
              })
            }
            onUnfollow={() => {
              void actions.unfollow(id, { markFollowBackDeclined: false });
              mark(id, isDeclined(slug));
            }}
            profile={profile}
          />
        );
        return (
          <View
            key={id}
            style={index > 0 && { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: colors.divider }}
          >
            {firstIds.includes(id) ? row : <FadeIn>{row}</FadeIn>}
          </View>
        );
      })}
      {limitedMemberInfoModal}
    </>
  );
}
