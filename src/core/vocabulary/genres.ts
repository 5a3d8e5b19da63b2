import { titleCase } from '@/core/texts/strings';
import { t } from '@/core/texts/translations';

export const GLOBAL_CONTENT_CATEGORY_SLUG = 'global-feed';
export const ALL_PSUEDO_CATEGORY_SLUG = 'all';
export const FOR_YOU_PSEUDO_CATEGORY_SLUG = 'for-you';
export const NEW_PSEUDO_CATEGORY_SLUG = 'new';
export const AI_GENRE = 'ai';
export const KIDS_GENRES: readonly string[] = ['teen-and-kids-fashion', 'family'];
export const SENSITIVE_CONTENT_GENRES: readonly string[] = ['artistic-nude', 'boudoir', 'glamour'];

/** Every approved genre, in the order of all lists: the key of its option's label, and its emoji. */
const GENRES = {
  ai: { label: 'ai', emoji: '🤖' },
  'artistic-nude': { label: 'artisticNude', emoji: '🌺', credits: true },
  beauty: { label: 'beauty', emoji: '💄', credits: true },
  boudoir: { label: 'boudoir', emoji: '\u{1F6CF}\uFE0F', credits: true },
  'city-and-architecture': { label: 'cityAndArchitecture', emoji: '\u{1F3D9}\uFE0F' },
  documentary: { label: 'documentary', emoji: '📚' },
  family: { label: 'family', emoji: '\u{1F468}\u200D\u{1F469}\u200D\u{1F467}\u200D\u{1F466}' },
  fantasy: { label: 'fantasy', emoji: '\u{1F9DA}\u200D\u2640\uFE0F', credits: true },
  fashion: { label: 'fashion', emoji: '👗', credits: true },
  'fine-art': { label: 'fineart', emoji: '🎨', credits: true },
  fitness: { label: 'fitness', emoji: '\u{1F3CB}\uFE0F\u200D\u2640\uFE0F', credits: true },
  food: { label: 'food', emoji: '\u{1F37D}\uFE0F' },
  glamour: { label: 'glamour', emoji: '✨', credits: true },
  hair: { label: 'hair', emoji: '\u{1F487}\u200D\u2640\uFE0F', credits: true },
  'teen-and-kids-fashion': { label: 'teenAndKidsFashion', emoji: '👕', credits: true },
  men: { label: 'men', emoji: '👔', credits: true },
  nature: { label: 'nature', emoji: '🌿' },
  'performing-arts': { label: 'performingArts', emoji: '🎭' },
  portrait: { label: 'portrait', emoji: '📸', credits: true },
  product: { label: 'product', emoji: '📦' },
  sport: { label: 'sport', emoji: '⚽' },
  street: { label: 'street', emoji: '\u{1F6B6}\u200D\u2642\uFE0F' },
  swimwear: { label: 'swimwear', emoji: '👙', credits: true },
  transportation: { label: 'transportation', emoji: '🚗' },
  travel: { label: 'travel', emoji: '\u2708\uFE0F' },
  underwater: { label: 'underwater', emoji: '🐠', credits: true },
  'visual-art': { label: 'visualArt', emoji: '\u{1F5BC}\uFE0F' },
  wedding: { label: 'wedding', emoji: '💍' },
} as const;

export type GenreSlug = keyof typeof GENRES;

export interface GenreOption {
  readonly value: GenreSlug;
  readonly label: string;
}

const FREE_TAG_EMOJI = '\u0023\uFE0F\u20E3';
const GENRE_SLUGS = Object.keys(GENRES) as GenreSlug[];

let genreOptions: GenreOption[] | null = null;

export function isApprovedGenre(value: unknown): value is GenreSlug {
  return typeof value === 'string' && Object.hasOwn(GENRES, value);
}

export const isAIGenre = (slug: string) => slug === AI_GENRE;
export const isKidsGenre = (slug: string) => KIDS_GENRES.includes(slug);
export const isSensitiveContentGenre = (slug: string) => SENSITIVE_CONTENT_GENRES.includes(slug);
export const isGlobalContentCategory = (slug: string) => slug === GLOBAL_CONTENT_CATEGORY_SLUG;

/** Works of these genres are rarely made alone. */
export function shouldGenreHaveCredits(slug: string): boolean {
  return isApprovedGenre(slug) && 'credits' in GENRES[slug];
}

export function getEmojiForGenre(slug: string): string {
  return isApprovedGenre(slug) ? GENRES[slug].emoji : FREE_TAG_EMOJI;
}

export function getApprovedGenreOptions(): readonly GenreOption[] {
  genreOptions ??= GENRE_SLUGS.map((value) => ({ value, label: t(GENRES[value].label) }));
  return genreOptions;
}

export function getContentCategoryTitleFromSlug(slug: string): string {
  if (isGlobalContentCategory(slug)) return t('global');
  if (slug === FOR_YOU_PSEUDO_CATEGORY_SLUG) return t('forYouTitle');
  if (slug === NEW_PSEUDO_CATEGORY_SLUG) return t('new');
  return isApprovedGenre(slug) ? t(slug) : titleCase(slug.replaceAll('-', ' '));
}
