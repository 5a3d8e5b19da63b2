import { t } from '@/core/texts/translations';
import { getContentCategoryTitleFromSlug } from '@/core/vocabulary/genres';
import { getMediums } from '@/core/vocabulary/mediums';
import type { GetPublishedFilters } from '@/navigation/paths/getPublishedFilters';

const SORTS = { socialScore: 'bestSocialScore', closeDate: 'closingSoon' } as const;
const LEVELS = { elite: 'elitePublishers', premium: 'premiumPublishers', more: 'basicPublishers' } as const;
const ORG_TYPES = {
  notable: 'notablePublishers',
  influential: 'popularPublishers',
  new: 'newToPelgra',
  offPlatform: 'offPlatformPublishers',
} as const;

/** The filters in words, for titles. */
export function renderGetPublishedFilterString(filters: GetPublishedFilters): string {
  const { genre, medium, proOnly, search, sort, free, level, orgType } = filters;
  const words = [
    genre && getContentCategoryTitleFromSlug(genre),
    getMediums().find(({ value }) => value === medium)?.label,
    proOnly && t('proOnly'),
    search && `"${search}"`,
    sort && t(SORTS[sort]),
    free && t('freeToSubmit'),
    level && t(LEVELS[level]),
    orgType && t(ORG_TYPES[orgType]),
  ];
  return words.filter(Boolean).join(', ');
}
