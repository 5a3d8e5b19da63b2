import isDeepEqual from 'fast-deep-equal';
import { useEffect, useRef } from 'react';

import type { RequestState } from '@/core/requests/useRequestReducer';
import type { ButtonStyle } from '@/ui/controls/SimpleButton';
import { useTheme } from '@/ui/theme/themes';

/** Hears of a login with a provider, from the first, idle state on. */
export type OnProviderStateChange<Result> = (
  current: RequestState<Result>,
  previous: RequestState<Result> | null,
) => void;

export interface ProviderButtonProps<Result> {
  readonly onStateChange: OnProviderStateChange<Result>;
  readonly style?: ButtonStyle;
  readonly label?: string;
}

/** Reports each change of a login. A new handler alone is none. */
export function useStateReports<Result>(
  state: RequestState<Result>,
  onStateChange: OnProviderStateChange<Result>,
) {
  const reportedRef = useRef<RequestState<Result> | null>(null);
  useEffect(() => {
    const previous = reportedRef.current;
    if (isDeepEqual(state, previous)) return;
    reportedRef.current = state;
    onStateChange(state, previous);
  });
}

/** Prepares a provider's login when its button first shows; the button asks here whether that went well. */
export function usePreload(preload: () => Promise<void>): { readonly hasFailed: () => boolean } {
  const failedRef = useRef(false);
  useEffect(() => {
    preload().catch(() => {
      failedRef.current = true;
    });
  }, [preload]);
  return { hasFailed: () => failedRef.current };
}

/** On a dark ground these buttons are the brightest thing. */
export function useProviderButtonLook(style?: ButtonStyle) {
  const { theme, colors } = useTheme();
  return theme === 'dark'
    ? { style: style ?? 'filled', bg: colors.invertedBg, color: colors.invertedFg }
    : { style: style ?? 'outline' };
}
