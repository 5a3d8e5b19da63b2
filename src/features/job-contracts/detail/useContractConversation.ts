import { useRef, useState } from 'react';

import { useFetcher } from '@/core/requests/useFetcher';
import { useSession } from '@/core/session/SessionProvider';
import type { JobContract } from '@/domain/jobs/jobContract';
import { fetchConversationBySlug } from '@/domain/messages/conversationApi';
import type { Profile } from '@/domain/profile/profile';
import { isProfileOwner } from '@/domain/profile/profileRules';
import { useRefocused } from '@/navigation/focus';
import { readNumber } from '@/navigation/readParams';
import { useRouteParams } from '@/navigation/useRouteParams';

export interface ContractSides {
  readonly contract: JobContract;
  readonly isClient: boolean;
  /** The viewer's side of the application, and who is on the other one. */
  readonly own: Profile;
  readonly other: Profile;
}

/** The conversation between the two sides of a contract, and whether the viewer's side has read it. */
export function useContractConversation({
  contract,
  isClient,
  own,
  other,
  isChatOpen,
}: ContractSides & { readonly isChatOpen: boolean }) {
  const linkedId = readNumber(useRouteParams().conversationId) || null;
  // To ask for it begins it: staff who look at the contract don't do that to the two.
  const isSide = isProfileOwner(own, useSession());
  const { req, refresh } = useFetcher(
    fetchConversationBySlug,
    { slug: own.slug, otherSlug: other.slug },
    { enabled: isSide || isChatOpen },
  );
  const [dateVisited, setDateVisited] = useState(() => (isChatOpen ? Date.now() : 0));
  const markVisited = () => setDateVisited(Date.now());
  const isAwayForItRef = useRef(false);
  useRefocused(() => {
    if (isAwayForItRef.current) markVisited();
    isAwayForItRef.current = false;
    void refresh(); // a notice or the inbox may have led them to it, too
  });

  const ownSeen = req.data?.participants.find(({ profile }) => profile.id === own.id)?.dateLastSeen ?? 0;
  const dateSeen = Math.max(dateVisited, ownSeen);
  // A link may name another conversation: what the service says holds as soon as it is there.
  const conversationId = req.data?.id ?? linkedId;
  const dateOfNews = isClient ? contract.dateApplicantLastMessaged : contract.dateClientLastMessaged;
  return {
    conversationId,
    /** Until then, any message may belong to it. */
    isToBeFound: isSide && conversationId === null,
    error: req.error,
    hasUnseenMessages: dateSeen > 0 && Boolean(dateOfNews && dateOfNews > dateSeen),
    markVisited,
    /** The member reads it on a screen of its own, until they are back. */
    readElsewhere() {
      isAwayForItRef.current = true;
    },
    async findAgain() {
      if (!req.data && !req.loading) await refresh();
    },
  };
}
