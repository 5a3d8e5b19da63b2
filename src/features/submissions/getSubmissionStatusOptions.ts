import { t } from '@/core/texts/translations';
import type { SubmissionStatus } from '@/domain/submissions/submission';

/** What a list of submissions can be narrowed to; the empty value takes them all. */
export const getSubmissionStatusOptions = () => [
  { value: '', label: t('anyStatus') },
  { value: 'unfinished', label: t('unfinished') },
  { value: 'submitted', label: t('awaitingDecision') },
  { value: 'accepted', label: t('accepted') },
  { value: 'rejected', label: t('notAccepted') },
  { value: 'canceled', label: t('canceled') },
];

/** Stages after the decision have no word of their own. */
export const getSubmissionStatusLabel = (status: SubmissionStatus): string | undefined =>
  getSubmissionStatusOptions().find(({ value }) => value === status)?.label;
