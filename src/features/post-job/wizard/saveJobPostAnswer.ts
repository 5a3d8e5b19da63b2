import type { ApiClient } from '@/core/api/ApiClient';
import { change } from '@/core/requests/changes';
import { dropUnsent } from '@/core/storage/unsent';
import type { Store } from '@/core/store/store';
import { fetchJobPost, getJobPostThing, updateJobPost } from '@/domain/jobs/jobPostApi';
import { jobPostFields } from '@/domain/jobs/jobPostFields';
import { addJobPostToStoreState } from '@/domain/jobs/jobPostStore';
import { getOpenFileChanges } from '@/features/jobs/inputs/attachments/fileChanges';
import { getJobPostUpdateValues } from '@/features/jobs/jobPostUpdateValues';
import { getFieldChanges } from '@/ui/controls/fieldRules';
import { forgetAttachments } from '@/ui/media/useAttachmentUploader';

import type { JobPostAnswer } from '../postJobMoves';
import { getUnsentField } from '../steps/getUnsentField';

const NO_FILES = { uploads: [], removedUuids: [] };

/** Writes an answer into the post. The service takes all fields at once: the others stay as they are by then. */
export function saveJobPostAnswer(
  apiClient: ApiClient,
  store: Store,
  { jobPostSlug, updates = {}, genres, files = NO_FILES }: JobPostAnswer & { jobPostSlug: string | null },
): Promise<void> {
  const read = async () => {
    const post = await fetchJobPost(apiClient, { jobPostSlug });
    if (!post) throw new Error('Missing job post');
    return post;
  };

  return change(getJobPostThing(jobPostSlug), async () => {
    const post = await read();
    const answer = genres ? { ...updates, contentCategorySlugs: genres } : updates;
    const changes = getFieldChanges(jobPostFields, post, answer);
    const values = getJobPostUpdateValues(post, changes);
    const { contentCategorySlugs = post.contentCategorySlugs } = changes;
    const { added, removedIds } = getOpenFileChanges(post.attachments, files);
    await updateJobPost(apiClient, {
      jobPostSlug: post.slug,
      updates: values,
      contentCategorySlugs,
      attachmentsToRemoveIds: removedIds,
      attachmentUploads: added,
    });
    const hasNewFiles = added.length + removedIds.length > 0;
    const saved = hasNewFiles ? await read() : { ...post, ...values, contentCategorySlugs };
    store.setState((state) => addJobPostToStoreState(state, saved));
    for (const field of Object.keys(updates)) dropUnsent(getUnsentField(post.slug, field));
    forgetAttachments(getUnsentField(post.slug, 'files'), files.uploads);
  });
}
