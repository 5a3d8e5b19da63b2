import type { JobPost } from '@/domain/jobs/jobPost';
import { useConversationNotificationWatcher } from '@/member/news/useConversationNotificationWatcher';
import { getConversationRoute } from '@/navigation/routeHelpers';
import { useRouter } from '@/navigation/router';
import { useRouteParams } from '@/navigation/useRouteParams';
import { dismissKeyboard } from '@/platform/keyboard';
import { useTheme } from '@/ui/theme/themes';

import { getChatSubject } from './getChatSubject';
import { type JobContractTab, parseJobContractTab } from './jobContractTab';
import { type ContractSides, useContractConversation } from './useContractConversation';

interface ContractTabsParams extends ContractSides {
  readonly jobPost: JobPost;
  readonly onRefresh: () => void;
}

/** Which part of an application's page is in front, and the ways to the others. */
export function useContractTabs({ jobPost, onRefresh, ...sides }: ContractTabsParams) {
  const { contract, own } = sides;
  const { isDesktop } = useTheme();
  const router = useRouter();
  const tab = parseJobContractTab(useRouteParams().tab) ?? 'proposal';
  const isChatOpen = tab === 'chat';
  const chat = useContractConversation({ ...sides, isChatOpen });
  useConversationNotificationWatcher({
    conversationId: chat.conversationId,
    matchAnyConversation: chat.isToBeFound,
    hideNotification: false,
    onReceived: onRefresh,
  });

  const refresh = () => {
    void chat.findAgain();
    return onRefresh();
  };

  const selectTab = (selected: JobContractTab) => {
    refresh();
    if (selected === tab) return;
    dismissKeyboard();
    if (isChatOpen || selected === 'chat') chat.markVisited();
    router.replaceParams({ tab: selected });
  };

  /** A small screen gives the chat all of its room; a wide one has it beside the applications. */
  const openChat = () => {
    if (isDesktop || !chat.conversationId) return selectTab('chat');
    refresh();
    chat.readElsewhere();
    router.navigate(
      getConversationRoute({
        slug: own.slug,
        conversationId: chat.conversationId,
        ...getChatSubject(contract, jobPost),
      }),
    );
  };

  return { tab, chat, refresh, selectTab, openChat };
}
