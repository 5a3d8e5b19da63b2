export interface WebPageProps {
  readonly url: string;
  /** The page is there, or has failed. */
  readonly onLoadEnd?: () => void;
  /** Asked before the page goes anywhere; `false` keeps it where it is. */
  readonly mayLoad?: (url: string) => boolean;
  /** When given, the page does not scroll by itself: it tells its height, for a scroll view around it. */
  readonly onHeight?: (height: number) => void;
}
