import { useEffect, useEffectEvent, useRef } from 'react';

import { useApiClient } from '@/core/AppContext';
import { isStaffAdmin } from '@/domain/profile/permissions';
import type { Invite } from '@/features/network/invite';
import { useRefocused } from '@/navigation/focus';
import { useRouter } from '@/navigation/router';
import { WaitingStep } from '@/ui/steps/WaitingStep';

import { followInviteSender } from './followInviteSender';

interface ProfileInviteContentProps {
  readonly invite: Pick<Invite, 'sender'>;
  readonly onContinue: () => void;
}

/** Nothing is left to ask: the member follows the one who invited them, and goes on at once. */
export function ProfileInviteContent({ invite: { sender }, onContinue }: ProfileInviteContentProps) {
  const apiClient = useApiClient();
  const router = useRouter();
  const isDoneRef = useRef(false);

  const finish = useEffectEvent(() => {
    if (isDoneRef.current) return;
    isDoneRef.current = true;
    if (!isStaffAdmin(sender)) void followInviteSender(apiClient, sender.slug);
    onContinue();
  });
  useEffect(() => finish(), []);

  // Whoever goes back from the next screen wants the one before this, which shows nothing.
  useRefocused(() => (router.isBackInApp() ? router.back() : onContinue()));

  return <WaitingStep />;
}
