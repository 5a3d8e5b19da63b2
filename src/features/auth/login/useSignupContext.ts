import { useFingerprintContext } from '@/core/session/FingerprintContext';
import type { Session } from '@/core/session/session';
import { useSession } from '@/core/session/SessionProvider';
import { getTrackingPageViewBeforeEvent, getTrackingSession } from '@/core/tracking/trackingSession';
import type { Invite } from '@/features/network/invite';
import { isInviteRecipientProfileClaimed } from '@/features/network/inviteRules';

import type { StartOrigin } from './useStartParams';

export interface SignupOrigin extends StartOrigin {
  /** What the visitor looked at before this page is what won them; the start page by default. */
  readonly conversionBeforeEventType?: string;
}

/** The invite that the visitor came with. */
export function getSessionInvite(session: Session): Invite | null {
  return session.profile ? null : (session.invite ?? null);
}

/** Gives what every signup tells the service about the visitor, apart from who they are. */
export function useSignupContext(origin: SignupOrigin) {
  const { source, target, conversionBeforeEventType = 'viewedStartPage' } = origin;
  const invite = getSessionInvite(useSession());
  // Whoever has declined the invite since is nobody of those whom it names.
  const isRecipient = invite?.recipients.some(
    ({ profile }) => profile.id === origin.inviteRecipientProfileId,
  );
  const inviteRecipientProfileId = isRecipient ? origin.inviteRecipientProfileId : null;
  const { getFingerprintData } = useFingerprintContext();
  const inviteAlreadyClaimed =
    invite !== null &&
    inviteRecipientProfileId !== null &&
    isInviteRecipientProfileClaimed(invite, inviteRecipientProfileId);

  return async () => {
    const trackingSession = await getTrackingSession();
    const pageView = await getTrackingPageViewBeforeEvent(conversionBeforeEventType);
    return {
      trackingSession,
      fingerprintData: await getFingerprintData(),
      conversionEventType: pageView?.eventType ?? null,
      conversionSource: source,
      conversionPath: target,
      inviteRecipientProfileId,
      inviteAlreadyClaimed,
    };
  };
}
