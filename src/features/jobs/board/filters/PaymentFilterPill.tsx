import { t } from '@/core/texts/translations';
import { FilterPill } from '@/ui/controls/FilterPill';
import { PaymentIcon } from '@/ui/icons/PaymentIcon';

import type { JobBoardFilters } from './jobBoardFilters';

type Payment = JobBoardFilters['payment'];

export function getPaymentOptions(): { readonly value: Payment; readonly label: string }[] {
  return [
    { value: null, label: t('eitherProjectsCollaborations') },
    { value: 'paid', label: t('paidProjects') },
    { value: 'unpaid', label: t('unpaidCollaborations') },
  ];
}

interface PaymentFilterPillProps {
  readonly selectedPayment: Payment;
  readonly onChange: (payment: Payment) => void;
}

export function PaymentFilterPill({ selectedPayment, onChange }: PaymentFilterPillProps) {
  return (
    <FilterPill
      iconComponent={PaymentIcon}
      label={selectedPayment ? undefined : t('payment')}
      onChange={onChange}
      options={getPaymentOptions()}
      selectPrompt={t('payment')}
      value={selectedPayment}
    />
  );
}
