import { maxBy } from '@/core/lists';
import type { JobPost } from '@/domain/jobs/jobPost';

/** What the viewer has under way with a post; else how it ended last. */
export function getViewerApplication({ viewerContracts }: Pick<JobPost, 'viewerContracts'>) {
  const contracts = viewerContracts ?? []; // older answers leave it out
  return (
    contracts.find(({ dateFinalized }) => !dateFinalized) ??
    maxBy(contracts, ({ dateFinalized, dateCreated }) => dateFinalized ?? dateCreated)
  );
}
