import type { ApiClient } from '@/core/api/ApiClient';
import { useApiClient } from '@/core/AppContext';
import { isGoneError, isNotFoundError } from '@/core/errors';
import { makeOnce } from '@/core/requests/makeOnce';
import type { LoggedInSession } from '@/core/session/session';
import { useSessionContext } from '@/core/session/SessionProvider';
import { useStore } from '@/core/store/store';
import { wait } from '@/core/wait';
import type { JobPost } from '@/domain/jobs/jobPost';
import { createJobPost } from '@/domain/jobs/jobPostApi';
import { fetchPostedJobPosts } from '@/domain/jobs/jobPostListApi';
import { addJobPostToStoreState } from '@/domain/jobs/jobPostStore';
import { submitProfileForReview } from '@/domain/profile/profileEditApi';
import { fetchWorksForProfile } from '@/domain/works/profileWorkApi';
import { DEFAULT_PROFILE_WORKS_TYPE } from '@/domain/works/profileWorkCollection';
import { useRouter } from '@/navigation/router';
import { useAction } from '@/ui/dialogs/useAction';

import type { JobPostAnswer, Move } from '../postJobMoves';
import { postJobWords } from '../postJobWords';
import type { JobPostFetcher } from '../steps/stepProps';
import { saveJobPostAnswer } from './saveJobPostAnswer';
import { useGoTo } from './useGoTo';

/** The chosen answer shows for a moment before the next step covers it. */
const FIRST_ANSWER_MS = 200;

interface PostJobAnswersOptions {
  readonly account: LoggedInSession;
  readonly jobPostFetcher: JobPostFetcher;
  readonly jobPostSlug: string | null;
  readonly refreshAccount: () => Promise<void>;
}

/** Keeps the answer of a step and leads on; after a failure the member is told, and stays. One answer at a time. */
export function usePostJobAnswers(options: PostJobAnswersOptions) {
  const { account, jobPostFetcher, jobPostSlug, refreshAccount } = options;
  const apiClient = useApiClient();
  const store = useStore();
  const router = useRouter();
  const { refreshSession } = useSessionContext();
  const [isAnswering, answer] = useAction(
    (error) => (isNotFoundError(error) ? postJobWords.draftGone : postJobWords.answerNotSaved),
    jobPostFetcher.refresh,
  );
  const [isStarting, start] = useAction(jobPostSlug ? postJobWords.notUpdated : postJobWords.notCreated);
  const goTo = useGoTo(jobPostFetcher.req.data);
  const save = async (changes: JobPostAnswer) => {
    try {
      await saveJobPostAnswer(apiClient, store, { ...changes, jobPostSlug });
    } catch (error) {
      if (isGoneError(error)) void refreshSession(); // without a login, nobody finds a draft
      throw error;
    }
  };

  /** Answers and photos may arrive when the member has left the step: then they stay where they are. */
  const goOn: typeof goTo = (place, changes) => {
    if (router.isFocused()) goTo(place, changes);
  };

  /** Whose profile has photos comes before our team, whoever posted them; without any the post may wait. */
  async function reviewPoster() {
    const { slug } = account.profile;
    try {
      const page = { type: DEFAULT_PROFILE_WORKS_TYPE, offset: 0, limit: 1 };
      const { works } = await fetchWorksForProfile({ apiClient, slug, ...page });
      if (works.length > 0) await submitProfileForReview(apiClient, { slug });
      await refreshAccount();
      await refreshSession();
      await jobPostFetcher.refresh();
    } catch (error) {
      console.error('Error submitting profile for review', error);
    }
  }

  /** Tells whether the member could go on. */
  const follow = ({ save: changes, first, to, isReturn }: Move): Promise<boolean> =>
    answer(async () => {
      if (changes) await save(changes);
      if (first === 'refreshSession') void refreshSession();
      if (first === 'reviewPoster') await reviewPoster();
      if (isReturn && router.isFocused() && router.isBackInApp()) router.back();
      else goOn(to);
    });

  /** The first answer makes the post; whoever comes back to it changes that post. */
  const selectSpecialty = (specialtyName: string): Promise<boolean> =>
    start(async () => {
      if (jobPostSlug) {
        await save({ updates: { specialtyName } });
        goOn('jobType');
        return;
      }
      const wanted = { posterProfileSlug: account.profile.slug, specialtyName };
      const created = await makeOnce(`job-post/${wanted.posterProfileSlug}/${specialtyName}`, {
        before: null,
        find: () => findBegunJobPost(apiClient, wanted),
        make: () => createJobPost(apiClient, wanted),
      });
      store.setState((state) => addJobPostToStoreState(state, created));
      const changes = { jobPostSlug: created.slug };
      router.replaceParams(changes);
      await wait(FIRST_ANSWER_MS);
      goOn('jobType', changes);
    });

  return { isBusy: isAnswering || isStarting, follow, selectSpecialty };
}

const MOST_DRAFTS = 20;

/** A draft that says no more than what is sought. */
async function findBegunJobPost(
  apiClient: ApiClient,
  { posterProfileSlug, specialtyName }: Parameters<typeof createJobPost>[1],
): Promise<JobPost | undefined> {
  const { data: drafts } = await fetchPostedJobPosts(apiClient, {
    forProfileSlug: posterProfileSlug,
    statuses: 'draft',
    includeManagedRepPosts: false,
    includeContractCounts: false,
    offset: 0,
    limit: MOST_DRAFTS,
  });
  return drafts.find((post) => post.specialtyName === specialtyName && !post.jobType);
}
