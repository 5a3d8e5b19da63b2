import type { LoggedInSession } from '@/core/session/session';
import { getOwn } from '@/core/store/keyedRecord';
import { getUnseenCount, type InboxTab } from '@/domain/messages/getUnseenCount';

import { chooseInbox } from './chooseInbox';
import type { UnseenCountsBySlug } from './notificationCounts';

/** Badges count the news of all the member's profiles: where the usual inbox has none, another one does. */
export function findInboxWithNews(
  tab: InboxTab,
  session: LoggedInSession,
  countsBySlug: UnseenCountsBySlug,
): { readonly slug?: string } {
  const hasNews = (slug: string) => getUnseenCount(getOwn(countsBySlug, slug), tab) > 0;
  if (hasNews(chooseInbox({ tab }, session).slug)) return {};
  const slug = Object.keys(countsBySlug).find(hasNews);
  return slug ? { slug } : {};
}
