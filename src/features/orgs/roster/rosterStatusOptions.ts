import { t } from '@/core/texts/translations';
import type { ReviewStatus } from '@/domain/profile/agencyRosterApi';

export function getRosterStatusOptions(): { readonly value: ReviewStatus; readonly label: string }[] {
  return [
    { value: 'verified', label: t('confirmed') },
    { value: 'unverified', label: t('unconfirmed') },
    { value: 'rejected', label: t('denied') },
  ];
}
