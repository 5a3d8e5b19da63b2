import type { JobPost } from '@/domain/jobs/jobPost';
import { keepChanges, restoreChanges } from '@/ui/controls/unsentChanges';

import { getUnsentField } from './getUnsentField';
import { useStepAnswer } from './useStepAnswer';

/** An answer that takes long to write: it outlasts a look at another step, and the app. */
export function useStepText(post: JobPost, field: 'description' | 'feeDescription') {
  const unsent = getUnsentField(post.slug, field);
  const stored = { text: post[field]?.trim() ?? '' };
  const [text, setText] = useStepAnswer(() => String(restoreChanges(unsent, stored).text));

  const change = (next: string) => {
    keepChanges(unsent, stored, { text: next });
    setText(next);
  };
  return [text, change] as const;
}
