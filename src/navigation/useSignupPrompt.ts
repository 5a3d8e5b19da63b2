import { readText } from './readParams';
import { getStartRoute } from './routeHelpers';
import type { RouteParams } from './routeNames';
import { useRouter } from './router';
import { useRoutePath } from './useRouteParams';

interface SignupPromptParams {
  /** Where the visitor was asked to sign up. */
  readonly source: string;
  /** The page to come back to. */
  readonly target: string;
  readonly workSlug: string | null;
  readonly profileSlug: string | null;
}

/** Sends a visitor to the start screen; after the login they come back to the page that they left. */
export function useSignupPrompt() {
  const router = useRouter();
  const path = useRoutePath();

  function showSignupPrompt(params: RouteParams) {
    router.navigate(getStartRoute({ ...params, target: params.target || path }));
  }
  return { showSignupPrompt, modalContent: null };
}

export function parseSignupPromptParams(params: RouteParams): SignupPromptParams {
  return {
    source: readText(params.source) ?? '',
    target: readText(params.target) ?? '',
    workSlug: readText(params.workSlug),
    profileSlug: readText(params.profileSlug),
  };
}
