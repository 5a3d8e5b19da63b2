import { t } from '@/core/texts/translations';

/** How the photos that a search finds are put in order. */
export const getSortOptions = () =>
  [
    { value: 'similarityAndLoves', label: t('similarAndPopularPhotos') },
    { value: 'similarity', label: t('mostSimilarPhotos') },
    { value: 'loves', label: t('mostPopularPhotos') },
  ] as const;

export const getSensitiveContentOptions = () =>
  [
    { value: true, label: t('hideSensitiveContent') },
    { value: false, label: t('showSensitiveContent') },
  ] as const;

export const getAIContentOptions = () =>
  [
    { value: true, label: t('hideAIContent') },
    { value: false, label: t('showAIContent') },
  ] as const;
