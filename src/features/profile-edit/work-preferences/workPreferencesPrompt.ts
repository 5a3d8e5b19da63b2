import { isLoggedIn, type LoggedInSession, type Session } from '@/core/session/session';
import { DEFAULT_CURRENCY_CODE } from '@/domain/money/money';
import type { WorkPreferenceSettings } from '@/domain/profile/workPreferences';

/** Whether the member has still to say which work they look for. Who acts for others is not asked. */
export function shouldShowWorkPreferencesPrompt(session: Session): boolean {
  if (!isLoggedIn(session) || !session.detail || session.detail.managedReps?.length) return false;
  const { paidProjects, unpaidCollaborations } = session.detail;
  return paidProjects === null || unpaidCollaborations === null;
}

/** What the form starts with before the member's own settings are there. */
export function getStartingWorkPreferences({
  detail,
}: Pick<LoggedInSession, 'detail'>): WorkPreferenceSettings {
  return {
    paidProjects: detail.paidProjects === true,
    unpaidCollaborations: detail.unpaidCollaborations === true,
    rateType: 'negotiable',
    rate: null,
    currencyCode: DEFAULT_CURRENCY_CODE,
  };
}
