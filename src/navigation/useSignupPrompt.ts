import { readText } from './readParams';
import { getStartRoute } from './routeHelpers';
import type { RouteParams } from './routeNames';
import { useRouter } from './router';
import { useRoutePath } from './useRouteParams';

/** Sends a visitor to the start screen; after the login they come back to the page that they left. */
export function useSignupPrompt() {
  const router = useRouter();
  const path = useRoutePath();

  function showSignupPrompt(params: RouteParams) {
    router.navigate(getStartRoute({ ...params, target: params.target || path }));
  }
  return { showSignupPrompt, modalContent: null };
}

export function parseSignupPromptParams(params: RouteParams) {
  return {
    source: readText(params.source) ?? '', // where the visitor was asked to sign up
    target: readText(params.target) ?? '', // the page to come back to
    workSlug: readText(params.workSlug),
    profileSlug: readText(params.profileSlug),
  };
}
