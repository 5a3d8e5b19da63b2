import { t } from '@/core/texts/translations';
import type { JobRateType } from '@/core/vocabulary/enums';

import type { JobExperienceLevel, JobTimeline, JobType } from './jobPost';
import { canPostScoutingJobType } from './jobPostRules';

export interface JobOption<TValue> {
  readonly value: TValue;
  readonly label: string;
}

/** A choice with a picture on a coloured tile. */
interface JobTileOption<TValue> extends JobOption<TValue> {
  readonly emoji: string;
  readonly bg: string;
  readonly sublabel?: string;
}

/** Separates groups; nobody can choose it. */
interface JobSpacerOption extends JobOption<`spacer${number}`> {
  readonly disabled: true;
}

type JobTypeOption = JobTileOption<JobType> | JobSpacerOption;

export function getJobTimelineOptions(): JobTileOption<JobTimeline>[] {
  return [
    { value: 'urgent', label: t('immediately'), emoji: '🔥', bg: '#575040' },
    {
      value: 'within_14_days',
      label: t('within14Days'),
      emoji: '\u{1f3c3}\u200d\u2640\ufe0f',
      bg: '#574048',
    },
    {
      value: 'within_30_days',
      label: t('within30Days'),
      emoji: '\u{1f6b6}\u200d\u2642\ufe0f',
      bg: '#454057',
    },
    { value: 'not_sure', label: t('flexibleNotSure'), emoji: '\u{1f937}\u200d\u2642\ufe0f', bg: '#404657' },
  ];
}

export function getJobRateTypeOptions(): JobTileOption<JobRateType>[] {
  return [
    { value: 'fixed', label: t('fixedBudget'), emoji: '💰', bg: '#fbeec0' },
    { value: 'hourly', label: t('hourlyRate'), emoji: '⏳', bg: '#ffd9b9' },
    { value: 'daily', label: t('dailyRate'), emoji: '\u2600\ufe0f', bg: '#c07778' },
    { value: 'negotiable', label: t('negotiable'), emoji: '💬', bg: '#9781a9' },
  ];
}

export function getJobExperienceLevelOptions(): JobTileOption<JobExperienceLevel>[] {
  return [
    {
      value: 'justStarting',
      label: t('entryLevel'),
      sublabel: 'New talent for a lower rate',
      emoji: '🌱',
      bg: '#b1e6c3',
    },
    {
      value: 'someExperience',
      label: t('intermediate'),
      sublabel: 'A mix of experience and value',
      emoji: '🌿',
      bg: '#b1e6c3',
    },
    {
      value: 'veryExperienced',
      label: t('expert'),
      sublabel: 'Better talent for a higher rate',
      emoji: '🌳',
      bg: '#b1e6c3',
    },
    { value: 'flexible', label: t('jobFlexible'), sublabel: 'Any level', emoji: '🍀', bg: '#404657' },
  ];
}

export function getHairColorOptions(): JobOption<string | null>[] {
  return [
    { value: null, label: t('anyHairColor') },
    { value: 'black', label: t('black') },
    { value: 'brown', label: t('brown') },
    { value: 'blond', label: t('blond') },
    { value: 'auburn', label: t('auburn') },
    { value: 'chestnut', label: t('chestnut') },
    { value: 'red', label: t('red') },
    { value: 'gray', label: t('gray') },
    { value: 'white', label: t('white') },
    { value: 'bald', label: t('bald') },
    { value: 'saltPepper', label: t('saltPepper') },
    { value: 'strawberryBlond', label: t('strawberryBlond') },
    { value: 'multicolored', label: t('multicoloredDyed') },
  ];
}

export const DEFAULT_JOB_TARGET_RADIUS_MILES = 60;

export function getJobTargetRadiusOptions(): JobOption<number>[] {
  return [
    { value: 30, label: '30 miles (~30 minute drive)' },
    { value: 60, label: '60 miles (~1 hour drive)' },
    { value: 120, label: '120 miles (~2 hour drive)' },
    { value: 180, label: '180 miles (~3 hour drive)' },
  ];
}

interface Poster {
  readonly posterSpecialtyName: string | null;
  readonly posterAccountType: string | null;
}

/** All kinds of jobs. Who scouts talent for a living finds that first. */
export function getJobTypeOptions(poster?: Poster): JobTypeOption[] {
  const specialtyName = poster?.posterSpecialtyName;
  const isScout = Boolean(specialtyName) && canPostScoutingJobType({ specialtyName: specialtyName ?? '' });
  const scouting = tile('scouting', 'Talent Scouting', '🔍', '#ff758f');
  return [
    ...(isScout ? [scouting, spacer(1)] : []),
    tile('personal-project', 'Personal Project', '🎨', '#efe9cb'),
    tile('test-shoot', 'Test Shoot', '📸', '#a6daff'),
    tile('editorial', 'Editorial', '\u{1f5bc}\ufe0f', '#a4edcb'),
    tile('lookbook', 'Lookbook', '👗', '#ced3ff'),
    spacer(2),
    tile('ad-campaign', 'Ad Campaign', '📊', '#b8f1b7'),
    tile('influencer-campaign', 'Influencer Campaign', '\u{1f481}\u200d\u2640\ufe0f', '#f9f9b1'),
    tile('product-shots', 'Product Shots', '💄', '#ffb084'),
    spacer(3),
    tile('fashion-week', 'Fashion Week', '👠', '#fda7d9'),
    tile('fitting', 'Fitting', '👚', '#bfaaff'),
    tile('event', 'Event', '🥂', '#eba088'),
    spacer(4),
    tile('tv-commercial', 'TV Commercial', '📺', '#b998fa'),
    tile('music-video', 'Music Video', '🎶', '#c0e7ff'),
    spacer(5),
    tile('student-project', 'Student Project', '🎓', '#fcdbdb'),
    ...(isScout ? [] : [spacer(1), scouting]),
    spacer(6),
    tile('other', 'Other Project', '🧩', '#dbffd3'),
  ];
}

function tile(value: JobType, label: string, emoji: string, bg: string): JobTileOption<JobType> {
  return { value, label, emoji, bg };
}

function spacer(number: number): JobSpacerOption {
  return { value: `spacer${number}`, label: ' ', disabled: true };
}

export function getJobTimelineLabel(value: string | null | undefined): string {
  return findLabel(getJobTimelineOptions(), value) ?? 'Flexible / not sure';
}

export function getJobExperienceLevelLabel(value: string | null | undefined): string {
  return findLabel(getJobExperienceLevelOptions(), value) ?? 'Flexible';
}

function findLabel(options: readonly JobOption<string>[], value: string | null | undefined) {
  return options.find((option) => option.value === value)?.label;
}
