import isDeepEqual from 'fast-deep-equal';
import { useState } from 'react';

import { followStored, type IsSame } from '@/core/requests/followStored';

interface StepFieldsOptions<TFields> {
  /** What stands in them at first, where it isn't what is stored. */
  readonly start?: () => TFields;
  readonly isSame?: IsSame<TFields>;
}

/** By field: how often it took up something new. A key for inputs that keep what is typed. */
export type FieldNews<TFields> = { readonly [TName in keyof TFields]?: number };

/**
 * The fields of a step that stays open until "Continue". They say what the post says by now, also when it was changed
 * elsewhere meanwhile, but for what the member has changed here.
 */
export function useStepFields<TFields extends object>(
  stored: TFields,
  { start, isSame }: StepFieldsOptions<TFields> = {},
) {
  const [{ fields, before, news }, setState] = useState<StepFields<TFields>>(() => ({
    fields: start ? start() : stored,
    before: stored,
    news: {},
  }));
  if (!isDeepEqual(before, stored)) {
    const next = followStored(fields, before, stored, isSame);
    setState({ fields: next, before: stored, news: countNews(news, fields, next) });
  }
  const change = (changes: Partial<TFields>) =>
    setState((old) => ({ ...old, fields: { ...old.fields, ...changes } }));
  return [fields, change, news] as const;
}

interface StepFields<TFields> {
  readonly fields: TFields;
  /** What was stored when they followed it last. */
  readonly before: TFields;
  readonly news: FieldNews<TFields>;
}

function countNews<TFields extends object>(news: FieldNews<TFields>, before: TFields, after: TFields) {
  const names = (Object.keys(after) as (keyof TFields)[]).filter(
    (name) => !isDeepEqual(after[name], before[name]),
  );
  const counts = names.map((name) => [name, (news[name] ?? 0) + 1]);
  return { ...news, ...(Object.fromEntries(counts) as FieldNews<TFields>) };
}
