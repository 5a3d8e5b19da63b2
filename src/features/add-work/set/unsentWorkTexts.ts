import { isRecord } from '@/core/errors';
import { dropUnsent, getUnsent, keepUnsent } from '@/core/storage/unsent';
import type { Work } from '@/domain/works/work';

import type { WorkInfo } from './workSet';

const FIELDS = ['caption', 'wardrobeCreditsText'] as const;
type Texts = Partial<Pick<Work, (typeof FIELDS)[number]>>;

const getThing = ({ slug }: Pick<Work, 'slug'>, field: string) => `work/${slug}/${field}`;

/** Keeps what the member wrote about a stored photo until the service has it, also when the session or the app ends. */
export function keepWorkTexts(work: Work, info: WorkInfo): void {
  for (const field of FIELDS) {
    const text = info[field];
    if (text === undefined) continue;
    const thing = getThing(work, field);
    const older = getUnsent(thing);
    // The work shows the last text, which the service may not have either.
    const before = isRecord(older) && older.text === work[field] ? older.before : work[field];
    keepUnsent(thing, { text, before });
  }
}

/** What is still to be sent. A text that was changed elsewhere since counts more. */
export function getUnsentWorkTexts(work: Work): Texts {
  const texts = FIELDS.flatMap((field) => {
    const unsent = getUnsent(getThing(work, field));
    if (!isRecord(unsent) || unsent.before !== work[field]) return [];
    const { text } = unsent;
    return typeof text === 'string' || text === null ? [[field, text]] : [];
  });
  return Object.fromEntries(texts) as Texts;
}

export function dropWorkTexts(work: Pick<Work, 'slug'>, info: WorkInfo): void {
  for (const field of FIELDS) if (field in info) dropUnsent(getThing(work, field));
}
