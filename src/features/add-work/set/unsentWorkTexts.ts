import { isRecord } from '@/core/errors';
import { dropUnsent, getUnsent, keepUnsent } from '@/core/storage/unsent';
import type { Work } from '@/features/work/work';

import type { WorkInfo } from './workSet';

const FIELDS = ['caption', 'wardrobeCreditsText'] as const;
type Texts = Partial<Pick<Work, (typeof FIELDS)[number]>>;

const getThing = ({ slug }: Pick<Work, 'slug'>, field: string) => `work/${slug}/${field}`;

/** Keeps what the member wrote about a stored photo until the service has it, also when the session or the app ends. */
export function keepWorkTexts(work: Work, info: WorkInfo): void {
  for (const field of FIELDS) {
    if (info[field]) keepUnsent(getThing(work, field), { text: info[field], before: work[field] });
  }
}

/** What is still to be sent. A text that was changed elsewhere since counts more. */
export function getUnsentWorkTexts(work: Work): Texts {
  const texts = FIELDS.flatMap((field) => {
    const unsent = getUnsent(getThing(work, field));
    const isWanted = isRecord(unsent) && typeof unsent.text === 'string' && unsent.before === work[field];
    return isWanted ? [[field, unsent.text]] : [];
  });
  return Object.fromEntries(texts) as Texts;
}

export function dropWorkTexts(work: Pick<Work, 'slug'>, info: WorkInfo): void {
  for (const field of FIELDS) if (field in info) dropUnsent(getThing(work, field));
}
