import type { RouteRecord } from './routeNames';
import { useRouter } from './router';

interface WayBackOptions {
  /** Decides whatever there is to go back to. */
  readonly canGoBack?: boolean;
  /** Where it leads when the app has nothing to go back to. */
  readonly backFallbackRoute?: RouteRecord | null;
}

/** What a screen's back button does, and whether there is one. */
export function useWayBack({ canGoBack, backFallbackRoute }: WayBackOptions) {
  const router = useRouter();
  return {
    canGoBack: canGoBack ?? (router.isBackInApp() || Boolean(backFallbackRoute)),
    goBack: () => {
      if (router.isBackInApp()) router.back();
      else if (backFallbackRoute) router.navigate(backFallbackRoute);
    },
  };
}
