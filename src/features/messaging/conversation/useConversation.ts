import type { ApiClient } from '@/core/api/ApiClient';
import { useApiClient } from '@/core/AppContext';
import { useFetcher } from '@/core/requests/useFetcher';
import { useLoggedInSession } from '@/core/session/SessionProvider';
import { updateProfilesBySlugStoreState } from '@/core/store/profileStore';
import { useStore } from '@/core/store/store';
import { useOnceFor } from '@/core/useOnceFor';
import { type Conversation, isParticipant } from '@/domain/messages/conversation';
import {
  fetchConversation,
  fetchConversationBySlug,
  markConversationSeen,
} from '@/domain/messages/conversationApi';
import { isRep } from '@/domain/profile/permissions';
import type { Profile } from '@/domain/profile/profile';
import { BLOCKS } from '@/features/safety/block/blockApi';
import { useNotificationContext } from '@/member/news/NotificationProvider';

interface Address {
  /** In whose name the member reads. */
  readonly slug: string;
  readonly conversationId: number | null;
  /** Finds it while its number is not known. */
  readonly otherSlug: string | null;
}

async function openConversation(apiClient: ApiClient, address: Address): Promise<Conversation | null> {
  const { slug, otherSlug, conversationId } = address;
  if (conversationId !== null) return fetchConversation(apiClient, { slug, conversationId });
  if (otherSlug === null) return null;
  if (otherSlug === slug) throw new Error('You cannot message yourself');
  return fetchConversationBySlug(apiClient, { slug, otherSlug });
}

interface ConversationOptions extends Omit<Address, 'slug'> {
  readonly profile: Profile;
  /** Its newest messages are on the screen. */
  readonly hasMessages: boolean;
  /** Called with one that was found by its other member: the view goes on with its number. */
  readonly onConversationLoaded?: (conversation: Conversation) => void;
}

/** One conversation. Each time that it loads, the member sees it, as soon as its messages are there. */
export function useConversation(options: ConversationOptions) {
  const { profile, conversationId, otherSlug, hasMessages } = options;
  const apiClient = useApiClient();
  const store = useStore();
  const session = useLoggedInSession();
  const { slug } = profile;
  const isOurs = profile.id === session.profile.id || isRep(session, profile);
  const { refreshCounts } = useNotificationContext(isOurs ? session.profile.slug : slug);
  const address = { slug, conversationId, otherSlug: conversationId === null ? otherSlug : null };
  // An application's page has the block in a menu of its own, above the chat.
  const { req, refresh } = useFetcher(openConversation, address, { about: BLOCKS });

  const { data } = req;
  useOnceFor(data, hasMessages, (conversation) => {
    if (conversationId === null) {
      options.onConversationLoaded?.(conversation);
    } else if (isParticipant(conversation, session)) {
      markConversationSeen(apiClient, { slug, conversationId })
        .then(() => refreshCounts?.())
        .catch((error: unknown) => console.log('Failed to mark conversation seen', error));
    }
  });

  // The page of who has left may lie below.
  useOnceFor(data, true, ({ participants }) => {
    const profiles = participants.map((participant) => participant.profile);
    store.setState((state) => updateProfilesBySlugStoreState(state, profiles, 'older'));
  });

  // The last one stays known while the next is on its way.
  return { req: { ...req, data: data && data.id === conversationId ? data : null }, refresh };
}
