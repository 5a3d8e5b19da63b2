export type GetPublishedTab = 'calls' | 'submissions' | 'saved';

/** Visitors have saved nothing. */
export function getGetPublishedTab(tab: unknown, isMember: boolean): GetPublishedTab {
  return tab === 'submissions' || (tab === 'saved' && isMember) ? tab : 'calls';
}
