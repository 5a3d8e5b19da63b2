import { dropFullStop, joinSentences } from '@/core/texts/sentences';
import { t } from '@/core/texts/translations';
import { getCurrencyCodeOptions } from '@/domain/money/money';

import type { ProfileDetail } from './profile';
import type { WorkPreferenceSettings } from './workPreferences';

/** "USD $50 per hour", or that it is negotiable. */
export function getRateText({ rateType, rate, currencyCode }: WorkPreferenceSettings): string {
  const currency = getCurrencyCodeOptions().find(({ value }) => value === currencyCode)?.label;
  if (rateType === 'negotiable' || !rate || !currency) return t('negotiable');
  const unit = rateType === 'hourly' ? ` ${t('perHour')}` : rateType === 'daily' ? ` ${t('perDay')}` : '';
  return `${currency}${rate}${unit}`;
}

/** The offers that the profile names by now: what is switched off keeps its last description. */
export const getOffersAsShown = (
  settings: WorkPreferenceSettings,
  { paidProjects, unpaidCollaborations }: ProfileDetail,
): WorkPreferenceSettings => ({
  ...settings,
  paidProjects: paidProjects ?? false,
  unpaidCollaborations: unpaidCollaborations ?? false,
});

/** What a member works for, in one line. */
export function getWorkPreferencesDescription({
  data,
  defaultUnpaidDescription,
}: {
  readonly data: WorkPreferenceSettings;
  readonly defaultUnpaidDescription?: string;
}): string {
  const paid = dropFullStop(data.paidProjectsDescription ?? '');
  const unpaid = data.unpaidCollaborations ? dropFullStop(data.unpaidCollaborationDescription ?? '') : '';
  if (!data.paidProjects || !(paid || data.rateType)) return unpaid || defaultUnpaidDescription || '';
  return joinSentences([
    t('offeredRate', { rate: getRateText(data) }),
    paid,
    unpaid && t('offeredUnpaid', { description: unpaid }),
  ]);
}
