import type { JobPost } from '@/domain/jobs/jobPost';
import { getJobBoardRoute } from '@/navigation/routeHelpers';
import type { RouteParams } from '@/navigation/routeNames';
import { useRouter } from '@/navigation/router';
import { useRouteParams } from '@/navigation/useRouteParams';
import { showActionFeedback } from '@/ui/dialogs/showActionFeedback';

import type { PostJobExit } from '../postJobMoves';
import type { PostJobStep } from '../postJobSteps';
import { postJobWords } from '../postJobWords';

/** Leads to another step, which then knows all that this one does, or out of the wizard. */
export function useGoTo(post: JobPost | null) {
  const router = useRouter();
  const params = useRouteParams();

  const openBoard = (board: RouteParams) => router.navigate(getJobBoardRoute({ ...board, refreshKey: null }));
  const openPost = () => openBoard({ tab: 'posted', targetJobPostSlug: post?.slug });
  const tell = (message: string) => showActionFeedback({ type: 'info', message });

  const exits: Readonly<Record<PostJobExit, () => void>> = {
    jobBoard: () => openBoard({}),
    savedDrafts() {
      const isOut = post !== null && post.status !== 'draft'; // it was posted elsewhere meanwhile
      tell(isOut ? postJobWords.postUpdated : postJobWords.draftSaved);
      openBoard({ tab: 'posted' });
    },
    canceledEdit: () => (router.isBackInApp() ? router.back() : openPost()),
    updatedPost() {
      tell(postJobWords.postUpdated);
      openPost();
    },
    newPost: () => post && openBoard({ tab: 'all', postedJobPostSlug: post.slug }),
  };

  return (place: PostJobStep | PostJobExit, changes?: RouteParams) => {
    if (isExit(place, exits)) exits[place]();
    else router.navigate({ routeName: 'post-job', params: { ...params, ...changes, step: place } });
  };
}

const isExit = (place: string, exits: object): place is PostJobExit => Object.hasOwn(exits, place);
