import { type ReactNode, useState } from 'react';

import type { Profile } from '@/domain/profile/profile';
import type { Submission } from '@/domain/submissions/submission';
import type { Credit } from '@/domain/works/work';
import { useRedirectIfLoggedOut } from '@/member/login/useRedirectIfLoggedOut';
import { LightTheme } from '@/ui/theme/themes';

import { SendProfileInviteModal } from './SendProfileInviteModal';

interface ProfileInviteOptions {
  /** What the caller shows; the invite names the credit of the invited person. */
  readonly credits?: readonly Credit[];
  readonly submission?: Submission | null;
  /** In whose name the member asks, until they choose otherwise. */
  readonly sender?: Profile;
  /** Told whether an invite went out. */
  readonly onClose?: (isInvited: boolean) => void;
}

/** Invites somebody to claim their profile. The caller draws the modal. */
export function useProfileInviteModal({ credits, submission, sender, onClose }: ProfileInviteOptions = {}): [
  ReactNode,
  (profile: Profile) => void,
] {
  const redirect = useRedirectIfLoggedOut();
  const [invited, setInvited] = useState<Profile | null>(null);

  const open = (profile: Profile) => {
    if (!redirect({ source: 'inviteProfile' })) setInvited(profile);
  };
  const close = (token: string | null) => {
    setInvited(null);
    onClose?.(token !== null);
  };
  const modal = invited ? (
    <LightTheme>
      <SendProfileInviteModal
        credit={credits?.find(({ creditedProfile }) => creditedProfile.id === invited.id) ?? null}
        onClose={close}
        profile={invited}
        sender={sender}
        submission={submission ?? null}
      />
    </LightTheme>
  ) : null;
  return [modal, open];
}
