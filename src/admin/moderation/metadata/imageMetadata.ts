import { isRecord } from '@/core/errors';
import { camelCaseToTitleCase, snakeCaseToTitleCase } from '@/core/texts/strings';
import { t } from '@/core/texts/translations';
import type { WorkMetadata } from '@/domain/works/workMetadata';
import { readText } from '@/navigation/readParams';

import { toTwoDecimals } from '../toTwoDecimals';

/** What the analysis recognised, and how sure it is, in percent. */
export interface ShownLabel {
  readonly name: string | null;
  readonly confidence: string | null;
  readonly subLabel?: string | null;
}

type Finding = Readonly<Record<string, unknown>>;

function getFindings(metadata: WorkMetadata | null, kind: string): Finding[] {
  const list = metadata?.metadataJson?.[kind];
  return Array.isArray(list) ? list.filter(isRecord) : [];
}

const toLabel = ({ name, confidence }: Finding): ShownLabel => ({
  name: readText(name),
  confidence: toTwoDecimals(confidence),
});

function getAge({ low, high }: Finding): string | null {
  const ages = [readText(low), readText(high)];
  return ages.includes(null) ? null : t('personAge', { range: ages.join(' - ') });
}

/** The analysis has not run yet, or has found nothing at all. */
export function isMetadataEmpty(metadata: WorkMetadata | null): boolean {
  return Object.keys(metadata?.metadataJson ?? {}).every((kind) => getFindings(metadata, kind).length === 0);
}

/** The things, people and words that the analysis saw. */
export function getImageLabels(metadata: WorkMetadata) {
  return {
    objects: getFindings(metadata, 'imageLabels').map(toLabel),
    faces: getFindings(metadata, 'faces').map(({ gender, ageRange, confidence }) => ({
      ...toLabel({ name: isRecord(gender) && gender.value, confidence }),
      subLabel: isRecord(ageRange) ? getAge(ageRange) : null,
    })),
    celebrities: getFindings(metadata, 'celebrities').map((one) => ({
      ...toLabel(one),
      subLabel: readText(one.gender),
    })),
    text: getFindings(metadata, 'text').map(({ text, confidence }) => toLabel({ name: text, confidence })),
  };
}

/** The top labels of moderation are the headings of the others. Null says that there are none at all. */
export function getModerationLabels(metadata: WorkMetadata | null): ShownLabel[] | null {
  const labels = getFindings(metadata, 'sensitiveContentLabels');
  if (labels.length === 0) return null;
  return labels.flatMap((label) => {
    const subLabel = readText(label.parentName);
    return subLabel ? [{ ...toLabel(label), subLabel }] : [];
  });
}

/** What the camera wrote down, without the fields that say nothing. */
export function getExifEntries({ imageInfoExif }: WorkMetadata): (readonly [label: string, value: string])[] {
  return Object.entries(isRecord(imageInfoExif) ? imageInfoExif : {}).flatMap(([name, value]) =>
    value ? [[camelCaseToTitleCase(name), toText(value)] as const] : [],
  );
}

/** "set_by_user" reads "Set By User". */
export const readableWord = (word: string) => snakeCaseToTitleCase(word);

const toText = (value: unknown) =>
  typeof value === 'object' ? JSON.stringify(value) : String(value as string | number | boolean);
