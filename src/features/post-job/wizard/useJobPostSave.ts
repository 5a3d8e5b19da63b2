import { useRef } from 'react';

import { useApiClient } from '@/core/AppContext';
import { getOwn } from '@/core/store/keyedRecord';
import { useStore } from '@/core/store/store';
import type { JobPost } from '@/features/jobs/jobPost';
import { updateJobPost } from '@/features/jobs/jobPostApi';
import { getJobPostUpdateValues } from '@/features/jobs/jobPostUpdateValues';

import type { JobPostAnswer } from '../postJobMoves';

/** Gives what writes an answer into the post, and ends when the store has the post as it is then. */
export function useJobPostSave(jobPostSlug: string | null, readPost: () => Promise<void>) {
  const apiClient = useApiClient();
  const store = useStore();
  const isOutdatedRef = useRef(false);
  const attachedUuidsRef = useRef(new Set<string>());

  return async function save(answer: JobPostAnswer) {
    const getPost = () => (jobPostSlug ? getOwn(store.getState().jobPostsBySlug, jobPostSlug) : null);
    // The last save may have got through without its answer, as may the first look at the post.
    if (isOutdatedRef.current || !getPost()) await readPost();
    const post = getPost();
    if (!post) throw new Error('Missing job post');

    const { updates = {}, genres, attachmentUploads = [] } = answer;
    const attached = attachedUuidsRef.current;
    await updateJobPost(apiClient, {
      jobPostSlug: post.slug,
      updates: getJobPostUpdateValues(post, updates),
      contentCategorySlugs: genres ?? post.contentCategorySlugs,
      attachmentsToRemoveIds: getRemovedIds(post, answer, attached),
      attachmentUploads: attachmentUploads.filter(({ uuid }) => !attached.has(uuid)),
    });
    isOutdatedRef.current = true;
    for (const { uuid } of attachmentUploads) attached.add(uuid);
    await readPost();
    isOutdatedRef.current = false;
  };
}

/** Only what the member took away goes: the post may have got files elsewhere meanwhile. */
function getRemovedIds(
  post: JobPost,
  { attachments, initialAttachments = [], attachmentUploads = [] }: JobPostAnswer,
  attached: ReadonlySet<string>,
): number[] {
  if (!attachments) return [];
  const kept = new Set(attachments.map(({ id }) => id));
  const uploaded = new Set(attachmentUploads.map(({ uuid }) => uuid));
  const known = new Set(initialAttachments.map(({ id }) => id));
  return post.attachments
    .filter(({ id, uuid }) => !kept.has(id) && (known.has(id) || (attached.has(uuid) && !uploaded.has(uuid))))
    .map(({ id }) => id);
}
