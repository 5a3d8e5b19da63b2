import { readNumber, readYesNo } from '@/navigation/readParams';

const workSearchQualityBoosts = ['outstandingPicture', 'none'] as const;
const workSearchSorts = ['similarityAndLoves', 'similarity', 'loves'] as const;

/** What a photo search looks for, and how. Equal searches have their fields in the same order. */
export interface WorkSearchParams {
  /** Finds works like this one, and leaves it out. */
  readonly workSlug?: string | null;
  readonly text?: string | null;
  /** Finds works like this image. */
  readonly imageUrl?: string | null;
  /** How the text is put before it is compared with the pictures. */
  readonly qualityBoost?: (typeof workSearchQualityBoosts)[number];
  readonly sort?: (typeof workSearchSorts)[number];
  readonly includeGloballyMuted?: boolean;
  readonly excludeSensitiveContent?: boolean;
  readonly excludeAI?: boolean;
  /** The shares of text and image where both are given; together 1. */
  readonly textEmbeddingWeight?: number;
  readonly workEmbeddingWeight?: number;
  readonly similarityProbes?: number;
  readonly similaritySubselectLimit?: number;
}

export const DEFAULT_WORK_SEARCH_PARAMS: Required<WorkSearchParams> = {
  workSlug: null,
  text: null,
  imageUrl: null,
  qualityBoost: 'outstandingPicture',
  sort: 'similarityAndLoves',
  includeGloballyMuted: false,
  excludeSensitiveContent: true,
  excludeAI: true,
  textEmbeddingWeight: 0.65,
  workEmbeddingWeight: 0.35,
  similarityProbes: 30,
  similaritySubselectLimit: 250,
};

/** The fields that only staff may set. */
export const ADMIN_WORK_SEARCH_KEYS = [
  'imageUrl',
  'qualityBoost',
  'includeGloballyMuted',
  'textEmbeddingWeight',
  'workEmbeddingWeight',
  'similarityProbes',
  'similaritySubselectLimit',
] as const satisfies readonly (keyof WorkSearchParams)[];

/** Reads a search from a route or from a collection's id; what can't be used is dropped. */
export function parseWorkSearchParams(values: Readonly<Record<string, unknown>>): WorkSearchParams {
  const params: { readonly [Name in keyof WorkSearchParams]: WorkSearchParams[Name] | null } = {
    workSlug: readWords(values.workSlug),
    text: readWords(values.text) ?? readWords(values.search),
    imageUrl: readWebAddress(values.imageUrl),
    qualityBoost: workSearchQualityBoosts.find((boost) => boost === values.qualityBoost),
    sort: workSearchSorts.find((sort) => sort === values.sort),
    includeGloballyMuted: readYesNo(values.includeGloballyMuted),
    excludeSensitiveContent: readYesNo(values.excludeSensitiveContent),
    excludeAI: readYesNo(values.excludeAI),
    textEmbeddingWeight: readWeight(values.textEmbeddingWeight),
    workEmbeddingWeight: readWeight(values.workEmbeddingWeight),
    similarityProbes: readWeight(values.similarityProbes),
    similaritySubselectLimit: readWeight(values.similaritySubselectLimit),
  };
  return Object.fromEntries(Object.entries(params).filter(([, value]) => value != null));
}

/** Writes a search for its collection's id, "search/" before it: only what differs from the defaults. */
export function stringifyWorkSearchParams(
  params: WorkSearchParams,
  { alwaysShowSensitive = false }: { readonly alwaysShowSensitive?: boolean } = {},
): string {
  const defaults: Readonly<Record<string, unknown>> = {
    ...DEFAULT_WORK_SEARCH_PARAMS,
    // Who always sees sensitive works searches them too, so that leaving them out is a choice to keep.
    ...(alwaysShowSensitive && { excludeSensitiveContent: undefined }),
  };
  const chosen = Object.entries(params).filter(([name, value]) => value != null && value !== defaults[name]);
  return JSON.stringify(Object.fromEntries(chosen));
}

const SUBJECT_KEYS = ['text', 'workSlug', 'imageUrl'] as const;

export function getWorkSearchFilterKeys(params: WorkSearchParams): (keyof WorkSearchParams)[] {
  const keys = Object.keys(params) as (keyof WorkSearchParams)[];
  return keys.filter((key) => params[key] !== undefined && !SUBJECT_KEYS.some((subject) => subject === key));
}

export function areWorkFiltersActive(params: WorkSearchParams): boolean {
  return getWorkSearchFilterKeys(params).length > 0;
}

/** Whether there is anything to look for. */
export function isWorkSearchActive(params: WorkSearchParams): boolean {
  return SUBJECT_KEYS.some((key) => Boolean(params[key]));
}

function readWords(value: unknown): string | null {
  return typeof value === 'string' && value.trim() ? value : null;
}

function readWebAddress(value: unknown): string | null {
  const text = readWords(value);
  return text && /^\s*https?:\/\//i.test(text) ? text : null;
}

/** The text "0" is a choice; the number 0 is none. */
function readWeight(value: unknown): number | null {
  return value === 0 ? null : readNumber(value);
}
