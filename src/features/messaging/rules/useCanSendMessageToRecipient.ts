import { isGoneError } from '@/core/errors';
import type { Profile } from '@/domain/profile/profile';
import { useProfileDetailFetcher } from '@/domain/profile/useProfileDetailFetcher';

import { getRecipientRule } from './getRecipientRule';

/** Whether somebody takes messages of their own. What they manage is known only from their full record. */
export function useCanSendMessageToRecipient(sender: Profile, recipient: Profile) {
  const { data, loading, error, refresh } = useProfileDetailFetcher(recipient.slug, recipient, {
    revalidate: false,
    updateViewerSession: false,
  });
  // Who has left can't be asked for again.
  return { ...getRecipientRule(sender, data), loading, error: isGoneError(error) ? null : error, refresh };
}
