import { useApiClient } from '@/core/AppContext';
import { normalizeError } from '@/core/errors';
import type { LoggedInSession } from '@/core/session/session';
import { t } from '@/core/texts/translations';
import { useRoute } from '@/navigation/useRouteParams';
import { showActionFeedback } from '@/ui/dialogs/showActionFeedback';

import { type OrgChange, OrgChangeRequestType, sendOrgChangeRequestEmail } from './orgChangeRequest';

const LABELS = {
  [OrgChangeRequestType.Name]: 'businessName',
  [OrgChangeRequestType.BusinessType]: 'businessType',
  [OrgChangeRequestType.AccountType]: 'accountType',
} as const;

/** Gives what asks our review team for a change. It tells by itself what came of it, and gives the failure. */
export function useSendOrgChangeRequestEmail(orgSession: LoggedInSession, viewerSession: LoggedInSession) {
  const apiClient = useApiClient();
  const { name: routeName, params } = useRoute();

  return async (changeData: OrgChange, changeType: OrgChangeRequestType): Promise<Error | null> => {
    // Without any address the service refuses it, and the member hears of that.
    const contactEmail = orgSession.account.email || viewerSession.account.email || '';
    try {
      await sendOrgChangeRequestEmail(apiClient, {
        org: orgSession.profile,
        requester: viewerSession.profile,
        changeType,
        changeData,
        contactEmail,
        route: { routeName, params },
      });
      showActionFeedback({
        type: 'info',
        message: t('orgChangeRequested', { changeType: t(LABELS[changeType]) }),
      });
      return null;
    } catch (error) {
      showActionFeedback({ type: 'error', message: t('orgChangeRequestError') });
      return normalizeError(error);
    }
  };
}
