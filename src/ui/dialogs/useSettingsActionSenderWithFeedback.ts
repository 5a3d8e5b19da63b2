import type { ApiClient } from '@/core/api/ApiClient';
import { useApiClient } from '@/core/AppContext';
import type { RequestState } from '@/core/requests/useRequestReducer';
import { useSubmitRequest } from '@/core/requests/useSubmitRequest';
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
  const [request, submit] = useSubmitRequest<Result>();

  const { success: toast = { type: 'info', message: t('changesSaved') } as const } = feedback ?? {
    success: feedback,
  };

  const send = async (params: Params) => {
    const error = await submit(() => action(apiClient, params));
    if (error) reportError(error);
    else if (toast) showActionFeedback(toast);
  };
  return [{ ...request, data: request.data ?? initialData ?? null }, send];
}
