import type { ApiClient } from '@/core/api/ApiClient';
import { useApiClient } from '@/core/AppContext';
import { normalizeError } from '@/core/errors';
import { type RequestState, useRequestReducer } from '@/core/requests/useRequestReducer';
import { t } from '@/core/texts/translations';
import { reportError } from '@/core/tracking/reportError';

import { type ActionFeedback, showActionFeedback } from './showActionFeedback';

interface FeedbackChoice {
  readonly success?: ActionFeedback | null;
}

/**
 * Sends one change of a settings page. Success shows a toast, unless `feedback` is `null`; a failure stands in
 * the request state only.
 */
export function useSettingsActionSenderWithFeedback<Params, Result>(
  action: (apiClient: ApiClient, params: Params) => Promise<Result>,
  initialData?: Result | null,
  feedback?: FeedbackChoice | null,
): [RequestState<Result>, (params: Params) => Promise<void>] {
  const apiClient = useApiClient();
  const [request, { start, success, fail }] = useRequestReducer<Result>(initialData ?? null);

  const { success: toast = { type: 'info', message: t('changesSaved') } as const } = feedback ?? {
    success: feedback,
  };

  const send = async (params: Params) => {
    start();
    try {
      success(await action(apiClient, params));
      if (toast) showActionFeedback(toast);
    } catch (error) {
      fail(normalizeError(error));
      reportError(error);
    }
  };
  return [request, send];
}
