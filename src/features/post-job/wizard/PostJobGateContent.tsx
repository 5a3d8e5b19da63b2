import type { FetcherResult } from '@/core/requests/useFetcher';
import type { LoggedInSession } from '@/core/session/session';
import { useStore } from '@/core/store/store';
import type { JobPost } from '@/domain/jobs/jobPost';
import { isJobPostDraftComplete } from '@/domain/jobs/jobPostRules';
import { addJobPostToStoreState } from '@/domain/jobs/jobPostStore';
import { getJobBoardRoute, getProfileRoute } from '@/navigation/routeHelpers';
import { useRouter } from '@/navigation/router';
import { useRoute, useRouteParams } from '@/navigation/useRouteParams';
import { Spinner2 } from '@/ui/controls/Spinner2';
import { ButtonLink } from '@/ui/navigation/ButtonLink';
import { StartStepLayout } from '@/ui/steps/StartStepLayout';

import { ErrorStep } from '../opening/ErrorStep';
import { RestrictedCityStep } from '../opening/RestrictedCityStep';
import { SelectDraftStep } from '../opening/SelectDraftStep';
import { SelectProfileStep } from '../opening/SelectProfileStep';
import { Under18Step } from '../opening/Under18Step';
import type { PostJobGate } from '../postJobGate';
import type { PostJobStep } from '../postJobSteps';
import { postJobWords } from '../postJobWords';
import type { usePosterAccount } from './usePosterAccount';

interface PostJobGateContentProps {
  readonly gate: PostJobGate;
  readonly session: LoggedInSession;
  readonly poster: ReturnType<typeof usePosterAccount>;
  readonly drafts: FetcherResult<readonly JobPost[]>;
}

/** What a member sees before the step that they came for, or in its place. */
export function PostJobGateContent({ gate, session, poster, drafts }: PostJobGateContentProps) {
  const params = useRouteParams();
  const router = useRouter();
  const { name } = useRoute();
  const store = useStore();
  const { account } = poster;

  function resume(draft: JobPost) {
    const step: PostJobStep = isJobPostDraftComplete(draft) ? 'review' : 'selectSpecialty';
    const { slug } = draft.posterProfile;
    store.setState((state) => addJobPostToStoreState(state, draft));
    router.navigate({
      routeName: name as 'post-job',
      params: { ...params, step, jobPostSlug: draft.slug, slug, skippedDrafts: 'true' },
    });
  }

  switch (gate) {
    case 'loading':
      return (
        <StartStepLayout>
          <Spinner2 timeout={500} />
        </StartStepLayout>
      );
    case 'drafts':
      return (
        <SelectDraftStep
          drafts={drafts.req.data ?? []}
          onRefresh={drafts.refresh}
          onSelect={resume}
          onSkip={() => router.replaceParams({ skippedDrafts: 'true' })}
        />
      );
    case 'city':
      return (
        <RestrictedCityStep
          onBail={() =>
            router.isBackInApp() ? router.back() : router.navigate(getJobBoardRoute({ refreshKey: null }))
          }
          onContinue={() => router.replaceParams({ skippedCityRestriction: 'true' })}
        />
      );
    case 'poster':
      return (
        <SelectProfileStep
          error={poster.error}
          loading={poster.loading}
          onRetry={poster.refresh}
          onSelectProfile={({ slug }) => router.replaceParams({ slug })}
          viewerSession={session}
        />
      );
    case 'rejected': {
      const isOwn = account?.profile.id === session.profile.id;
      return (
        <ErrorStep
          buttonContent={
            account ? (
              <ButtonLink
                buttonStyle="primary"
                {...getProfileRoute(account.profile.slug, { isOwn, isOwnOrg: !isOwn })}
              >
                {postJobWords.updateProfile}
              </ButtonLink>
            ) : null
          }
          error={postJobWords.mustBeApproved}
        />
      );
    }
    case 'under18':
      return account ? <Under18Step profile={account.profile} /> : null;
    case 'deletedPost':
      return <ErrorStep error={postJobWords.draftDeleted} />;
    case 'missingPost':
      return <ErrorStep error={postJobWords.somethingWentWrong} />;
  }
}
