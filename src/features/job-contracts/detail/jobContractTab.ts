const TABS = ['jobPost', 'proposal', 'chat'] as const;
export type JobContractTab = (typeof TABS)[number];

export function parseJobContractTab(value: unknown): JobContractTab | null {
  return TABS.find((tab) => tab === value) ?? null;
}
