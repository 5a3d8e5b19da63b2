import { isLoggedIn, type Session } from '@/core/session/session';
import { t } from '@/core/texts/translations';
import { canEditWork } from '@/domain/profile/permissions';

import type { Work, WorkEditRight } from '../work';

/** Rights whose holders alone may edit the work, such as the owner of a call that it was submitted to. */
export function getWorkLocks({ editRights }: Pick<Work, 'editRights'>): readonly WorkEditRight[] {
  return (editRights ?? []).filter(({ overrideCredits }) => overrideCredits);
}

/** The viewer could edit the work, were it not locked by somebody else. */
export function editingPreventedByLock(session: Session, work: Work): boolean {
  return (
    isLoggedIn(session) &&
    getWorkLocks(work).length > 0 &&
    canEditWork(session, work, { excludeAdmins: false, ignoreLocks: true }) &&
    !canEditWork(session, work, { excludeAdmins: true, ignoreLocks: false })
  );
}

export function shouldShowWorkSecurityInfo(session: Session, work: Work): boolean {
  return work.isPrivate || editingPreventedByLock(session, work);
}

/** In one word, why a work is not like others. */
export function getWorkSecurityInfoText(work: Work): string | null {
  if (getWorkLocks(work).length > 0) return t('locked');
  return work.isPrivate ? t('private') : null;
}
