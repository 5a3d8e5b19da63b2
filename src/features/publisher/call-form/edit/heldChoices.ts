import { dropUnsent } from '@/core/storage/unsent';
import type { SubmissionCategory } from '@/domain/calls/submissionCategory';
import { keepChanges, restoreChanges } from '@/ui/controls/unsentChanges';

import { getHeldValues, type HeldCallValues } from './callFormValues';

const getPlace = ({ id }: Pick<SubmissionCategory, 'id'>) => `call/${id}/choices`;

/** Keeps on the device what was chosen beside the form's own fields and is not stored yet. */
export function keepHeldChoices(call: SubmissionCategory, held: HeldCallValues): void {
  keepChanges(getPlace(call), getChoices(getHeldValues(call)), getChoices(held));
}

export const forgetHeldChoices = (call: SubmissionCategory) => dropUnsent(getPlace(call));

/** What the form holds at first: the call's values, with what an earlier visit left. */
export function restoreHeldValues(call: SubmissionCategory): HeldCallValues {
  const loaded = getHeldValues(call);
  const before = getChoices(loaded);
  const changed = Object.entries(restoreChanges(getPlace(call), before))
    .filter(([name, text]) => text !== before[name])
    .map(([name, text]): [string, unknown] => [name, JSON.parse(String(text))]);
  return { ...loaded, ...Object.fromEntries(changed) };
}

/** As texts; the cover and the options are stored as soon as they change. */
const getChoices = ({ heroUuid: _cover, pricingOptions: _options, ...choices }: HeldCallValues) =>
  Object.fromEntries(Object.entries(choices).map(([name, value]) => [name, JSON.stringify(value ?? null)]));
