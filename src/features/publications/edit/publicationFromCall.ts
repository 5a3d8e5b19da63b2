import type { PublicationType } from '@/core/vocabulary/enums';

/** "Summer Calls | Example Magazine" gives "Summer Calls": readers know whose issue it is. */
export function getPublicationTitleFromCategoryTitle(title: string): string {
  return title.replace(/(?<!\s)\s+\|\s+\S+\s+Magazine$/, '');
}

export function getPublicationTypeFromCategoryMedium(medium: string | null | undefined): PublicationType {
  if (medium === 'print' || medium === 'digital') return medium;
  return medium === 'social' ? 'instagram' : 'website';
}
