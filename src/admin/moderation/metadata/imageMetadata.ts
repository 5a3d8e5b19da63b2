import { camelCaseToTitleCase, snakeCaseToTitleCase } from '@/core/texts/strings';
import type { WorkMetadata } from '@/features/work/workMetadata';

/** What the analysis recognised, and how sure it is, in percent. */
export interface ShownLabel {
  readonly name: string;
  readonly confidence: number;
  readonly subLabel?: string;
}

/** The analysis has not run yet, or has found nothing at all. */
export function isMetadataEmpty(metadata: WorkMetadata | null): boolean {
  return Object.values(metadata?.metadataJson ?? {}).every((list) => !list?.length);
}

/** The top labels of moderation are the headings of the others. Null says that there are none at all. */
export function getModerationLabels(metadata: WorkMetadata | null): ShownLabel[] | null {
  const labels = metadata?.metadataJson?.sensitiveContentLabels ?? [];
  if (labels.length === 0) return null;
  return labels.flatMap(({ name, confidence = 0, parentName }) =>
    parentName ? [{ name, confidence, subLabel: parentName }] : [],
  );
}

/** What the camera wrote down, without the fields that say nothing. */
export function getExifEntries({ imageInfoExif }: WorkMetadata): (readonly [label: string, value: string])[] {
  return Object.entries(imageInfoExif ?? {}).flatMap(([name, value]) =>
    value ? [[camelCaseToTitleCase(name), toText(value)] as const] : [],
  );
}

/** "set_by_user" reads "Set By User". */
export const readableWord = (word: string) => snakeCaseToTitleCase(word);

const toText = (value: unknown) =>
  typeof value === 'object' ? JSON.stringify(value) : String(value as string | number | boolean);
