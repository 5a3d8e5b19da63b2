import { t } from '@/core/texts/translations';
import { getCurrencyCodeOptions } from '@/domain/money/money';

import type { WorkPreferenceSettings } from './workPreferences';

/** "USD $50 per hour", or that it is negotiable. */
export function getRateText({ rateType, rate, currencyCode }: WorkPreferenceSettings): string {
  const currency = getCurrencyCodeOptions().find(({ value }) => value === currencyCode)?.label;
  if (rateType === 'negotiable' || !rate || !currency) return t('negotiable');
  const unit = rateType === 'hourly' ? ` ${t('perHour')}` : rateType === 'daily' ? ` ${t('perDay')}` : '';
  return `${currency}${rate}${unit}`;
}

/** What a member works for, in one line. */
export function getWorkPreferencesDescription({
  data,
  defaultUnpaidDescription,
}: {
  readonly data: WorkPreferenceSettings;
  readonly defaultUnpaidDescription?: string;
}): string {
  const paid = dropFullStop(data.paidProjectsDescription);
  const unpaid = dropFullStop(data.unpaidCollaborationDescription);
  if (!data.paidProjects || !(paid || data.rateType)) return unpaid || defaultUnpaidDescription || '';
  return [`Rate: ${getRateText(data)}`, paid, unpaid && `Unpaid: ${unpaid}`].filter(Boolean).join('. ');
}

const dropFullStop = (text: string | null | undefined) => text?.trim().replace(/\.$/, '') ?? '';
