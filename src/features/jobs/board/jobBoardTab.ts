const TABS = ['all', 'applied', 'posted', 'saved', 'review'] as const;
export type JobBoardTab = (typeof TABS)[number];

export function parseJobBoardTab(value: unknown): JobBoardTab {
  return TABS.find((tab) => tab === value) ?? 'all';
}
