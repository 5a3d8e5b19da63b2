import type { ReactElement, Ref } from 'react';

export interface WebPageHandle {
  /** Tells the open page something, as another page would. */
  readonly tell: (message: unknown) => void;
  readonly reload: () => void;
  readonly goBack: () => void;
}

export interface WebPageProps {
  readonly ref?: Ref<WebPageHandle>;
  readonly url: string;
  /** The page is there, or has failed. */
  readonly onLoadEnd?: () => void;
  /** The phone has ended the page and begins it anew, with the first address. */
  readonly onRestart?: () => void;
  /** Stands in the place of a page that the phone could not load; nothing does without it. */
  readonly failureView?: ReactElement;
  /** Asked before the page goes anywhere; `false` keeps it where it is. */
  readonly mayLoad?: (url: string) => boolean;
  /** When given, the page does not scroll by itself: it tells its height, for a scroll view around it. */
  readonly onHeight?: (height: number) => void;
  /** Hears what the page tells the app. */
  readonly onMessage?: (data: unknown) => void;
  /** Hears the address of each page that the site shows without loading it. A browser's frame tells none. */
  readonly onAddress?: (url: string) => void;
  /** Hears which page is there, and whether another one lies behind it. */
  readonly onPage?: (page: { readonly url: string; readonly canGoBack: boolean }) => void;
  /** Hears how far the page is scrolled down. */
  readonly onScroll?: (top: number) => void;
  /** Shows before the page has a colour of its own. */
  readonly bg?: string;
  /** Lets the phone take a picture of the page, which draws more slowly for it. */
  readonly isCapturable?: boolean;
  /** For players of films, and pages that know the member: they need what their own site stored. The phone always gives it. */
  readonly keepsStorage?: boolean;
}
