import { useState } from 'react';

import { type FieldRules, isFieldAsked } from './fieldRules';

/** Tells which fields a form shows. Give its changes to `follow`: only those that others depend on draw it anew. */
export function useAskedFields<TRecord, TGiven>(rules: FieldRules<TRecord, TGiven>, start: NoInfer<TGiven>) {
  const fields = Object.keys(rules) as (keyof TRecord)[];
  const listHidden = (values: TGiven) =>
    fields.filter((field) => !isFieldAsked(rules, field, values)).join(' ');
  const [hidden, setHidden] = useState(() => listHidden(start));

  return {
    isAsked: (field: keyof TRecord) => !hidden.split(' ').includes(String(field)),
    follow: (values: TGiven) => setHidden(listHidden(values)),
  };
}
