import type { ApiClient } from '@/core/api/ApiClient';
import { useApiClient } from '@/core/AppContext';
import { sendWish } from '@/core/requests/sendWish';
import { isLoggedIn } from '@/core/session/session';
import { useSession } from '@/core/session/SessionProvider';
import { getOwn } from '@/core/store/keyedRecord';
import { useStore } from '@/core/store/store';
import { t } from '@/core/texts/translations';
import type { JobPost } from '@/domain/jobs/jobPost';
import { getJobPostThing, saveJobPost, unsaveJobPost } from '@/domain/jobs/jobPostApi';
import { addJobPostToStoreState, clearJobPostCollectionsFromStoreState } from '@/domain/jobs/jobPostStore';
import { useRedirectIfLoggedOut } from '@/member/login/useRedirectIfLoggedOut';
import { tellFailure } from '@/ui/dialogs/tellFailure';

/** Whether the member keeps a post for later, and what changes it. */
export function useSavedJobPost(jobPost: JobPost, onRefresh: () => void): [boolean, () => void] {
  const session = useSession();
  const apiClient = useApiClient();
  const store = useStore();
  const redirect = useRedirectIfLoggedOut();
  const { slug, viewerSaves } = jobPost;
  const isSaved =
    isLoggedIn(session) && viewerSaves.some(({ profileId }) => profileId === session.profile.id);

  const toggle = () => {
    if (redirect({ source: 'saveJobPost' }) || !isLoggedIn(session)) return;
    const { profile, detail } = session;
    const profiles = [profile, ...(detail.managedReps ?? []).map(({ managedProfile }) => managedProfile)];

    // Any profile's bookmark goes with the first press; a new one is the member's own.
    const hasSaves = viewerSaves.length > 0;
    const changed = hasSaves
      ? viewerSaves.flatMap(({ profileId }) => profiles.find(({ id }) => id === profileId) ?? [])
      : [profile];
    const saves = hasSaves
      ? viewerSaves.filter(({ profileId }) => !changed.some(({ id }) => id === profileId))
      : [{ profileId: profile.id }];
    const slugs = changed.map((one) => one.slug);

    const showSaves = (shown: JobPost['viewerSaves']) =>
      store.setState((state) => {
        const latest = getOwn(state.jobPostsBySlug, slug) ?? jobPost;
        return addJobPostToStoreState(state, { ...latest, viewerSaves: shown });
      });
    showSaves(saves);
    void sendWish(`${getJobPostThing(slug)}/saved`, {
      send: () => sendSaves(apiClient, slug, slugs, hasSaves ? unsaveJobPost : saveJobPost),
      onSent() {
        // The member's own list also holds what the profiles saved that they speak for.
        store.setState((state) => clearJobPostCollectionsFromStoreState(state, { type: 'saved' }));
        onRefresh();
      },
      onRefused(error) {
        showSaves(viewerSaves);
        onRefresh();
        tellFailure(error, t('unableToSaveJob'));
      },
    });
  };
  return [isSaved, toggle];
}

async function sendSaves(
  apiClient: ApiClient,
  jobPostSlug: string,
  profileSlugs: readonly string[],
  send: typeof saveJobPost,
) {
  for (const forProfileSlug of profileSlugs) await send(apiClient, { jobPostSlug, forProfileSlug });
}
