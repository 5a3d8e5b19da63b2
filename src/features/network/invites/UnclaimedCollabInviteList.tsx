import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { KeyedRecord } from '@/core/store/keyedRecord';
import type { Profile } from '@/domain/profile/profile';
import type { AggregatedCredit } from '@/domain/works/workCredits';
import { useTheme } from '@/ui/theme/themes';

import type { Invite } from '../invite';
import { buildInvitesByProfileId } from './teamInviteRules';
import { UnclaimedCollabInviteItem } from './UnclaimedCollabInviteItem';

interface UnclaimedCollabInviteListProps {
  readonly unclaimedCredits: readonly AggregatedCredit[];
  readonly allInvitesBySlug: KeyedRecord<Invite>;
  readonly sender: Profile;
  readonly onInviteSent: () => void;
}

/** Invites each of the team by themselves. */
export function UnclaimedCollabInviteList(props: UnclaimedCollabInviteListProps) {
  const { unclaimedCredits, allInvitesBySlug, sender, onInviteSent } = props;
  const { colors } = useTheme();
  const [sentTokens, setSentTokens] = useState<ReadonlyMap<number, string>>(new Map());
  const pastInvites = buildInvitesByProfileId(
    Object.values(allInvitesBySlug).filter((invite) => invite !== undefined),
  );

  const recordInvite = ({ id }: Profile, token: string) => {
    setSentTokens((sent) => new Map(sent).set(id, token));
    onInviteSent();
  };

  return (
    <View>
      {unclaimedCredits.map((credit, index) => {
        const { id } = credit.creditedProfile;
        return (
          <View
            key={id}
            style={index > 0 && { borderTopWidth: StyleSheet.hairlineWidth, borderColor: colors.divider }}
          >
            <UnclaimedCollabInviteItem
              credit={credit}
              onInviteSent={recordInvite}
              pastInvite={sentTokens.get(id) ?? pastInvites.get(id) ?? null}
              sender={sender}
            />
          </View>
        );
      })}
    </View>
  );
}
