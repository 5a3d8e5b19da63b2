import type { JobPost } from '@/domain/jobs/jobPost';
import { keepChanges, restoreChanges } from '@/ui/controls/unsentChanges';

import { getUnsentField } from './getUnsentField';
import type { JobPostChanges } from './stepProps';
import { useStepFields } from './useStepFields';

/** An answer that takes long to write: it outlasts a look at another step, and the app. */
export function useStepText(post: JobPost, field: 'description' | 'feeDescription') {
  const unsent = getUnsentField(post.slug, field);
  const stored = { text: post[field]?.trim() ?? '' };
  const [{ text }, change] = useStepFields(stored, {
    start: () => ({ text: String(restoreChanges(unsent, stored).text) }),
    isSame: isSameText,
  });

  const write = (next: string) => {
    keepChanges(unsent, stored, { text: next });
    change({ text: next });
  };
  /** Nothing where the text was left as it is stored. */
  const updates: JobPostChanges = isSameText(text, stored.text) ? {} : { [field]: text };
  return [text, write, updates] as const;
}

/** Spaces around a text are none of it. */
const isSameText = (a: string, b: string) => a.trim() === b.trim();
