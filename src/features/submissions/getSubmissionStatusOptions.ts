import { t } from '@/core/texts/translations';

/** What a list of submissions can be narrowed to; the empty value takes them all. */
export const getSubmissionStatusOptions = () => [
  { value: '', label: t('anyStatus') },
  { value: 'unfinished', label: t('unfinished') },
  { value: 'submitted', label: t('awaitingDecision') },
  { value: 'accepted', label: t('accepted') },
  { value: 'rejected', label: t('notAccepted') },
  { value: 'canceled', label: t('canceled') },
];
