import { isTextKey, t } from '@/core/texts/translations';

import type { AddWorkError } from '../set/AddWorkError';

/** What the member reads about a photo that could not be added. */
export function getAddWorkErrorMessage({ errorCode }: Pick<AddWorkError, 'errorCode'>): string {
  const key = `addWorkError.${errorCode}`;
  return isTextKey(key) ? t(key) : `${t('addWorkError.unknown')} (${errorCode})`;
}
