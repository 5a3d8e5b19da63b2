import { useRef, useState } from 'react';

import { useApiClient } from '@/core/AppContext';
import { isNotFoundError } from '@/core/errors';
import { sendOrRefresh, sendUnlessDone } from '@/core/requests/refusals';
import { getJobsLaunchDate } from '@/core/settings/config';
import { getOwn } from '@/core/store/keyedRecord';
import { useStore } from '@/core/store/store';
import { SubmittedLevel } from '@/core/vocabulary/enums';
import type { JobPost } from '@/domain/jobs/jobPost';
import { openJobPost } from '@/domain/jobs/jobPostApi';
import type { Profile } from '@/domain/profile/profile';
import { submitProfileForReview } from '@/domain/profile/profileEditApi';
import { useIsJobsLaunched } from '@/features/jobs/useIsJobsLaunched';
import { useRefocused } from '@/navigation/focus';
import { useRouter } from '@/navigation/router';
import { tellFailure } from '@/ui/dialogs/tellFailure';

import { postJobFormWords } from '../postJobFormWords';
import { postJobWords } from '../postJobWords';

interface PostingOptions {
  readonly jobPost: JobPost | null;
  readonly poster: Profile;
  readonly refresh: () => Promise<void>;
  readonly onPosted: () => void;
}

/** Brings a draft before the members, once its client has agreed to the guidelines. */
export function usePosting({ jobPost, poster, refresh, onPosted }: PostingOptions) {
  const apiClient = useApiClient();
  const store = useStore();
  const router = useRouter();
  /** Before the job board opens, posts wait for that moment. */
  const scheduledOpenDate = useIsJobsLaunched() ? null : getJobsLaunchDate();
  const [isPosting, setIsPosting] = useState(false);
  const [isAsking, setIsAsking] = useState(false);
  /** Stays on the page while the stored post opens behind it. */
  const [heldPost, setHeldPost] = useState<JobPost | null>(null);
  const isRunningRef = useRef(false);
  const isAgreedRef = useRef(false);
  const hasFailedRef = useRef(false);
  const shownPost = heldPost ?? jobPost;

  const reset = () => {
    setIsPosting(false);
    setHeldPost(null);
  };
  useRefocused(() => {
    if (!isRunningRef.current) reset();
  });

  /** Tells whether the post is out. */
  const openDraft = async (draft: JobPost) => {
    const isOut = async () => {
      await refresh();
      const stored = getOwn(store.getState().jobPostsBySlug, draft.slug);
      return Boolean(stored && stored.status !== 'draft');
    };
    // It may have got through, and only the answer was lost.
    if (hasFailedRef.current && (await isOut())) return true;
    if (poster.profileType === 'organization' && poster.securityLevel < SubmittedLevel) {
      await submitProfileForReview(apiClient, { slug: poster.slug });
    }
    if (!isAgreedRef.current) return false;
    // A colleague, or the member on another device, may have been first.
    const openDate = scheduledOpenDate ?? Date.now();
    const open = () => openJobPost(apiClient, { jobPostSlug: draft.slug, openDate });
    await sendUnlessDone(open, isOut);
    return true;
  };

  const bringOut = async (draft: JobPost) => {
    if (draft.status === 'draft' && !(await openDraft(draft))) {
      reset();
      return;
    }
    await refresh();
    if (!router.isFocused()) return;
    setIsAsking(false);
    onPosted();
  };

  const post = async () => {
    if (isRunningRef.current || !shownPost) return;
    isRunningRef.current = true;
    isAgreedRef.current = true;
    setIsPosting(true);
    setHeldPost(shownPost);
    try {
      await sendOrRefresh(() => bringOut(shownPost), refresh);
    } catch (error) {
      hasFailedRef.current = true;
      reset();
      tellFailure(error, isNotFoundError(error) ? postJobWords.draftGone : postJobFormWords.unableToPost);
    }
    isRunningRef.current = false;
  };

  /** A draft waits for the member's word. */
  const start = () => {
    if (shownPost?.status !== 'draft') return void post();
    setIsPosting(true);
    setIsAsking(true);
  };
  /** What is on its way already can't be held back. */
  const disagree = () => {
    setIsAsking(false);
    isAgreedRef.current = false;
    if (!isRunningRef.current) reset();
  };
  return { shownPost, scheduledOpenDate, isPosting, isAsking, start, post, disagree };
}
