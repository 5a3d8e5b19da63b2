import { isUnanswered } from '@/core/api/ApiError';
import { t } from '@/core/texts/translations';
import { reportError } from '@/core/tracking/reportError';
import type { Profile } from '@/domain/profile/profile';
import { useRouter } from '@/navigation/router';
import { showActionFeedback } from '@/ui/dialogs/showActionFeedback';
import { showSupportAlert } from '@/ui/help/showSupportAlert';

import { useProfileBlock } from './useProfileBlock';

interface BlockingParams {
  readonly blockerSlug: string;
  readonly isBlocked: boolean;
  /** Named to support when the member acts for somebody else. */
  readonly isRep?: boolean;
  /** Follows the change, before the member is told. */
  readonly onChanged: () => unknown;
}

/** Gives the action that blocks a profile or takes that back. It tells how it went, and never fails. */
export function useProfileBlocking({ slug }: Profile) {
  const setProfileBlocked = useProfileBlock();
  const router = useRouter();

  return async ({ blockerSlug, isBlocked, isRep, onChanged }: BlockingParams) => {
    const message = t(isBlocked ? 'profileBlocked' : 'profileUnblocked');
    try {
      await setProfileBlocked({ blockerSlug, profileSlug: slug, isBlocked });
      onChanged();
      showActionFeedback({ type: 'info', message });
    } catch (error) {
      reportError(error);
      if (isUnanswered(error)) onChanged(); // it may well have happened
      const action = isBlocked ? 'blocking' : 'unblocking';
      void showSupportAlert({
        router,
        subject: `Problem ${action} profile ${slug}${isRep ? ` as ${blockerSlug}` : ''}`,
        path: `/${slug}`,
      });
    }
  };
}
