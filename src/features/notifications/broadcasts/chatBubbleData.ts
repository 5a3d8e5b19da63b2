import type { LoggedInSession } from '@/core/session/session';
import { getWebsiteAndBioLinkUrls } from '@/domain/links/websiteAddresses';
import { replaceTextPlaceholders } from '@/domain/profile/replaceTextPlaceholders';
import type { BroadcastMessage } from '@/member/news/broadcastMessage';

export type ChatBubbleData = ReturnType<typeof getChatBubbleCustomData>;

export function getChatBubbleCustomData(data: BroadcastMessage['data']) {
  const { initialExpanded, closeOnLinkClick, ctaButtonStyle, quickReplyMethod } = data ?? {};
  return {
    initialExpanded: Boolean(initialExpanded),
    /** A press on a link in the text puts the bubble away. */
    closeOnLinkClick: closeOnLinkClick !== false,
    ctaButtonLabel: readText(data?.ctaButtonLabel),
    ctaButtonStyle: ctaButtonStyle === 'primary' || ctaButtonStyle === 'outline' ? ctaButtonStyle : 'filled',
    /** Within the app, or an address outside it. */
    ctaButtonPath: readText(data?.ctaButtonPath),
    quickReplyMethod: quickReplyMethod === 'message' ? 'message' : 'email',
    /** Who gets the answers. */
    quickReplySlug: readText(data?.quickReplySlug),
  } as const;
}

export function getPlainNotificationCustomData(data: BroadcastMessage['data']) {
  const appPath = readText(data?.appPath);
  return { appPath: appPath?.startsWith('/') ? appPath : null };
}

const readText = (value: unknown) => (typeof value === 'string' && value.trim() ? value : null);

type Reader = Pick<LoggedInSession, 'profile' | 'detail' | 'account'>;

/** Fills in whom a broadcast is for. Without a page of their own the last three stay as they are. */
export function replaceBroadcastPlaceholders(text: string, { profile, detail, account }: Reader): string {
  const filled = replaceTextPlaceholders(profile, text);
  const { websiteUrl, bioLinkUrl } = getWebsiteAndBioLinkUrls(profile.slug, detail);
  const url = websiteUrl ?? bioLinkUrl;
  if (!url) return filled;
  const values = { email: account.email ?? '', websiteUrl: url, websiteDomain: new URL(url).hostname };
  return filled.replace(
    /\{\{(email|websiteUrl|websiteDomain)\}\}/g,
    (_, name: keyof typeof values) => values[name],
  );
}

/** Behind the "?" a value is encoded: a name may hold what would cut the query short. */
export function fillBroadcastPath(path: string, reader: Reader): string {
  const [address = '', ...query] = path.split('?');
  const filledQuery = query
    .join('?')
    .replace(/\{\{\w+\}\}/g, (placeholder) =>
      encodeURIComponent(replaceBroadcastPlaceholders(placeholder, reader)),
    );
  return replaceBroadcastPlaceholders(address, reader) + (query.length > 0 ? `?${filledQuery}` : '');
}
