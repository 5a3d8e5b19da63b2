import { readSettled } from '@/core/requests/changes';
import { useWorkFetcher } from '@/domain/works/useWorkFetcher';

import { PHOTOS } from '../set/createWorkSet';

/** An editor keeps what it begins with: it waits for the service's copy, which knows of the edits made a moment ago. */
export function useWorkToEdit(slug: string) {
  const { req, refresh } = useWorkFetcher({ slug, read: (fetch) => readSettled(PHOTOS, fetch) });
  return { ...req, data: req.loading ? null : req.data, refresh };
}
