import { t } from '@/core/texts/translations';
import { ApprovedLevel, PendingLevel, RejectedLevel, securityLevels } from '@/core/vocabulary/enums';

import type { LevelChange } from '../info/adminModeProfileInfo';

/** These stand between pending and submitted, and have no names of their own. */
const PENDING_STAGES = [17, 18];

/** Null for a level that we don't know. */
export function getLevelName(level: number): string | null {
  return securityLevels[PENDING_STAGES.includes(level) ? PendingLevel : level] ?? null;
}

/** "Approved (by Noor Halvorsen)": where a profile stands, and who put it there. */
export function getCurrentLevelText(change: LevelChange, profileId: number): string {
  const { securityLevel, reason, updatedBy, updatedByProfileId } = change;
  const name = getLevelName(securityLevel) ?? t('unknownLevel', { level: securityLevel });
  if (securityLevel === ApprovedLevel && updatedByProfileId === profileId)
    return t('autoApproved', { level: name });
  if (securityLevel === RejectedLevel) return t('rejectedBy', { level: name, name: updatedBy });
  return reason ? `${name} (${reason.replace('approved by', 'by')})` : name;
}
