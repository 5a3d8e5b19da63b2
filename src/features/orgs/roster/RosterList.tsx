import { useState } from 'react';

import type { Profile } from '@/domain/profile/profile';
import { ProfileListWithWork } from '@/features/network/people/ProfileListWithWork';

import { RosterEntryButtons } from './RosterEntryButtons';
import { RosterEntrySheet } from './RosterEntrySheet';
import type { AgencyRosterItem, useAgencyRosterManager } from './useAgencyRosterManager';

interface RosterListProps {
  readonly items: readonly AgencyRosterItem[];
  readonly cols?: number;
  readonly canEdit: boolean;
  readonly roster: ReturnType<typeof useAgencyRosterManager>;
  readonly fetchMore: () => void;
  readonly onInvite: (profile: Profile) => void;
}

/** The talents themselves, each with a few of their works. */
export function RosterList({ items, cols, canEdit, roster, fetchMore, onInvite }: RosterListProps) {
  const [selected, setSelected] = useState<Profile | null>(null);
  return (
    <>
      <ProfileListWithWork
        cols={cols}
        fetchMore={fetchMore}
        hideAgency
        id="agency-roster"
        profiles={items.map(({ profile }) => profile)}
        renderButtons={
          canEdit
            ? ({ profile, padding }) => (
                <RosterEntryButtons
                  actions={roster}
                  item={items.find((item) => item.profile.id === profile.id) ?? { profile, entry: null }}
                  onSelect={() => setSelected(profile)}
                  padding={padding}
                />
              )
            : undefined
        }
      />
      {selected ? (
        <RosterEntrySheet
          onClose={() => setSelected(null)}
          onInvite={onInvite}
          onRemove={roster.removeCreative}
          profile={selected}
        />
      ) : null}
    </>
  );
}
