import { useEffect, useEffectEvent, useState } from 'react';

import { getSelectableProfiles } from '@/core/session/managedProfiles';
import { useLoggedInSession, useSessionActions } from '@/core/session/SessionProvider';
import { useRouter } from '@/navigation/router';
import { useCatchUp } from '@/ui/loading/useCatchUp';

interface ShownInbox {
  readonly slug: string | null | undefined;
  readonly profileId: number | undefined;
}

/**
 * Leads an inbox of the member's own, or a chat of it, to the name that its owner has by now: counts and messages go by it.
 * Either the screen or the session may have heard of it first, so a fresh session tells.
 */
export function useInboxName({ slug, profileId }: ShownInbox): void {
  const session = useLoggedInSession();
  const { refreshSession } = useSessionActions();
  const router = useRouter();
  const [askedFor, setAskedFor] = useState<string | null | undefined>(null);
  const known = getSelectableProfiles(session).find(({ id }) => id === profileId);
  const otherSlug = known && known.slug !== slug ? known.slug : null;

  const askForName = () => {
    if (otherSlug) void refreshSession().then((fresh) => fresh && setAskedFor(slug));
  };
  const begin = useEffectEvent(askForName);
  useEffect(() => begin(), [otherSlug, slug]);
  useCatchUp(askForName); // no answer may have come

  const newSlug = askedFor === slug ? otherSlug : null;
  const takeName = useEffectEvent((name: string) => router.replaceParams({ slug: name }));
  useEffect(() => {
    if (newSlug) takeName(newSlug);
  }, [newSlug]);
}
