import type { TextKey } from '@/core/texts/translations';
import type { Profile } from '@/domain/profile/profile';
import type { Credit } from '@/domain/works/work';
import type { Invite } from '@/features/network/invite';

import type { TrackingSession } from '../info/adminModeProfileInfo';

/** All that may tell how a member came to us. */
export interface ReferralSources {
  readonly profile: Pick<Profile, 'id'>;
  readonly addedBy?: Profile | null;
  readonly creditsBeforeSignup?: readonly Pick<Credit, 'suggestedByProfile'>[] | null;
  readonly invitesToProfile?: readonly Pick<Invite, 'sender' | 'recipients'>[] | null;
  readonly trackingSessions?: readonly TrackingSession[] | null;
}

type Referral =
  | { readonly label: TextKey; readonly profile: Profile }
  | { readonly label: TextKey; readonly domain: string };

/** Who or what brought the member here. Nobody brings themselves. */
export function getReferral(sources: ReferralSources): Referral | null {
  const { id } = sources.profile;
  const visit = sources.trackingSessions?.[0];
  if (visit?.referringProfile) return { label: 'referredBy', profile: visit.referringProfile };

  const invite = sources.invitesToProfile?.find(({ recipients }) =>
    recipients.some(({ profile, dateClaimed }) => profile.id === id && dateClaimed),
  );
  if (invite && invite.sender.id !== id) return { label: 'invitedBy', profile: invite.sender };

  const suggestedBy = sources.creditsBeforeSignup?.[0]?.suggestedByProfile;
  if (suggestedBy) return { label: 'creditedBy', profile: suggestedBy };

  const { addedBy } = sources;
  if (addedBy && addedBy.id !== id) return { label: 'addedBy', profile: addedBy };

  return visit?.referrerDomain ? { label: 'referredFrom', domain: visit.referrerDomain } : null;
}

/** A visitor's browser says where it comes from, and may say anything. */
export const isPlainHost = (domain: string): boolean => /^([a-z\d-]+\.)+[a-z][a-z\d-]+$/i.test(domain);
