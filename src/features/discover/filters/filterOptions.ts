import { t, type TextKey } from '@/core/texts/translations';

import { formatHeightRangeLabel, parseHeightRange } from './heightRange';

export interface FilterOption<TValue = string> {
  /** Null is any. */
  readonly value: TValue | null;
  readonly label: string;
}

type Getter = (current?: string | null) => FilterOption[];

/** Any, what a link asks for beyond the list, and the list. */
function createGetter(anyKey: TextKey, textKeys: Readonly<Record<string, TextKey>>): Getter {
  return (current) => addChoices(getOptions(textKeys), current, t(anyKey));
}

function getOptions(textKeys: Readonly<Record<string, TextKey>>): FilterOption[] {
  return Object.entries(textKeys).map(([value, key]) => ({ value, label: t(key) }));
}

export function addChoices(
  options: readonly FilterOption[],
  current?: string | null,
  anyLabel = t('any'),
): FilterOption[] {
  const isOther = current && !options.some(({ value }) => value === current);
  const other = isOther ? [{ value: current, label: current }] : [];
  return [{ value: null, label: anyLabel }, ...other, ...options];
}

export const getWorkPreferenceOptions = createGetter('any', {
  paid: 'paidProjects',
  unpaid: 'unpaidCollaborations',
  both: 'eitherProjectsCollaborations',
});
export const getAgencyOptions = createGetter('any', {
  true: 'agencyRepresented',
  false: 'notAgencyRepresented',
});
export const getInstagramVerifiedOptions = createGetter('any', { true: 'verified', false: 'notVerified' });
export const getLevelFilterOptions = createGetter('anyLevel', { basic: 'basic', pro: 'pro', elite: 'elite' });
export const getGenderOptions = createGetter('anyGender', {
  male: 'male',
  female: 'female',
  nonbinary: 'nonbinary',
});
export const getAgeRangeOptions = createGetter('anyAge', { true: 'over18', false: 'under18' });
export const getEyeColorOptions = createGetter('anyEyeColor', {
  brown: 'brown',
  hazel: 'hazel',
  blue: 'blue',
  green: 'green',
  grey: 'grey',
  amber: 'amber',
});
export const getIntroVideoOptions = () => getVideoOptions({ true: 'hasIntroVideo', false: 'noIntroVideo' });
export const getWalkVideoOptions = () => getVideoOptions({ true: 'hasWalkVideo', false: 'noWalkVideo' });

const getVideoOptions = (textKeys: Readonly<Record<string, TextKey>>) => addChoices(getOptions(textKeys));

export const getNotableOptions = () => getOptions({ true: 'notable', false: 'notNotable' });
export const getCounts = () =>
  getOptions({
    count1: 'IgFollower1',
    count2: 'IgFollower2',
    count3: 'IgFollower3',
    count4: 'IgFollower4',
    count5: 'IgFollower5',
    count6: 'IgFollower6',
  });

const SKIN_TONES: readonly [value: string, key: TextKey, hand: string][] = [
  ['light', 'light', '🤚🏻'],
  ['medium-light', 'mediumLight', '🤚🏼'],
  ['medium', 'medium', '🤚🏽'],
  ['medium-dark', 'mediumDark', '🤚🏾'],
  ['dark', 'dark', '🤚🏿'],
];

export const getSkinToneOptions: Getter = (current) =>
  addChoices(
    SKIN_TONES.map(([value, key, hand]) => ({ value, label: `${hand} ${t(key)}` })),
    current,
    t('anySkinTone'),
  );

export const getDigitalsCountOptions = (): FilterOption<number>[] => [
  { value: null, label: t('any') },
  { value: 1, label: t('hasDigitals') },
  { value: 0, label: t('noDigitals') },
];

export function getHeightOptions(text: string | null): FilterOption[] {
  const range = text ? parseHeightRange(text) : null;
  const chosen = range ? [{ value: text, label: formatHeightRangeLabel(range) }] : [];
  return [{ value: null, label: t('anyHeight') }, ...chosen];
}
