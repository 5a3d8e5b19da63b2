import { useRef } from 'react';

import { useApiClient } from '@/core/AppContext';
import { normalizeError } from '@/core/errors';
import { useRequestReducer } from '@/core/requests/useRequestReducer';
import type { LoggedInSession } from '@/core/session/session';
import { useSessionContext } from '@/core/session/SessionProvider';
import { useStore } from '@/core/store/store';
import { t } from '@/core/texts/translations';
import { reportError } from '@/core/tracking/reportError';
import { DEFAULT_PROFILE_WORKS_TYPE } from '@/features/feed/sources/profileWorkCollection';
import type { JobPost } from '@/features/jobs/jobPost';
import { createJobPost } from '@/features/jobs/jobPostApi';
import { addJobPostToStoreState } from '@/features/jobs/jobPostStore';
import { submitProfileForReview } from '@/features/profile/profileEditApi';
import { fetchWorksForProfile } from '@/features/work/profileWorkApi';
import { useRefocused } from '@/navigation/focus';
import { useRouter } from '@/navigation/router';
import { showAlertDialog } from '@/ui/dialogs/alertDialogs';

import type { Move } from '../postJobMoves';
import { postJobWords } from '../postJobWords';
import { findOrCreateJobPost } from './findOrCreateJobPost';
import { useGoTo } from './useGoTo';
import { useJobPostSave } from './useJobPostSave';

/** The chosen answer shows for a moment before the next step covers it. */
const FIRST_ANSWER_MS = 200;

interface PostJobAnswersOptions {
  readonly account: LoggedInSession;
  readonly post: JobPost | null;
  readonly jobPostSlug: string | null;
  /** Asks for the post again, and fails with the request. */
  readonly readPost: () => Promise<void>;
  readonly refreshAccount: () => Promise<void>;
}

/** Keeps the answer of a step and leads on; after a failure the member is told, and stays. One answer at a time. */
export function usePostJobAnswers(options: PostJobAnswersOptions) {
  const { account, post, jobPostSlug, readPost, refreshAccount } = options;
  const apiClient = useApiClient();
  const store = useStore();
  const router = useRouter();
  const { refreshSession } = useSessionContext();
  const [updateReq, updateActions] = useRequestReducer<null>();
  const isBusyRef = useRef(false);
  const hasFailedRef = useRef(false);
  const save = useJobPostSave(jobPostSlug, readPost);
  const goTo = useGoTo(post);

  // After a success the step stays busy: the next one is on its way.
  useRefocused(() => {
    isBusyRef.current = false;
    updateActions.reset();
  });

  /** Answers and photos may arrive when the member has left the step: then they stay where they are. */
  const goOn: typeof goTo = (place, changes) => {
    if (router.isFocused()) goTo(place, changes);
  };

  async function keep(send: () => Promise<unknown>, failureText: string): Promise<boolean> {
    isBusyRef.current = true;
    updateActions.start();
    try {
      await send();
      return true;
    } catch (error) {
      isBusyRef.current = false;
      hasFailedRef.current = true;
      updateActions.fail(normalizeError(error));
      reportError(error);
      void showAlertDialog({ title: t('somethingWentWrong'), message: failureText });
      return false;
    }
  }

  /** Who brings photos comes before our team; without them the post may wait. */
  async function reviewPoster() {
    const { slug, profileType } = account.profile;
    try {
      if (profileType === 'organization') {
        const page = { type: DEFAULT_PROFILE_WORKS_TYPE, offset: 0, limit: 1 };
        const { works } = await fetchWorksForProfile({ apiClient, slug, ...page });
        if (works.length > 0) await submitProfileForReview(apiClient, { slug });
      }
      await refreshAccount();
      await refreshSession();
      await readPost();
    } catch (error) {
      console.error('Error submitting profile for review', error);
    }
  }

  async function follow({ save: answer, first, to, isReturn }: Move) {
    if (isBusyRef.current) return;
    if (answer && !(await keep(() => save(answer), postJobWords.answerNotSaved))) return;
    if (first === 'refreshSession') void refreshSession();
    if (first === 'reviewPoster') await reviewPoster();
    if (isReturn && router.isFocused() && router.isBackInApp()) router.back();
    else goOn(to);
  }

  /** The first answer makes the post; whoever comes back to it changes that post. */
  async function selectSpecialty(specialtyName: string) {
    if (isBusyRef.current) return;
    if (jobPostSlug) {
      const isKept = await keep(() => save({ updates: { specialtyName } }), postJobWords.notUpdated);
      if (isKept) goOn('jobType');
      return;
    }

    const start = { posterProfileSlug: account.profile.slug, specialtyName };
    await keep(async () => {
      const create = hasFailedRef.current ? findOrCreateJobPost : createJobPost;
      const created = await create(apiClient, start);
      store.setState((state) => addJobPostToStoreState(state, created));
      const changes = { jobPostSlug: created.slug };
      router.replaceParams(changes);
      setTimeout(() => goOn('jobType', changes), FIRST_ANSWER_MS);
    }, postJobWords.notCreated);
  }

  return { updateReq, follow, selectSpecialty };
}
