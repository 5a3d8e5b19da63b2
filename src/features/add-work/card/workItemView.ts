import type { LoggedInSession } from '@/core/session/session';
import { t } from '@/core/texts/translations';
import { getContentCategoryTitleFromSlug, isGlobalContentCategory } from '@/core/vocabulary/genres';
import { canEditWork } from '@/domain/profile/permissions';
import type { Work } from '@/domain/works/work';
import { getWorkImageInfo } from '@/ui/media/imageUrls';

import { getStoredWork } from '../set/workItems';
import type { EditableWorkSetItem, TempWork } from '../set/workSet';

/** Whether the member has to wait, or may not change the work at all. */
export function isEditingDisabled(item: EditableWorkSetItem, editorSession: LoggedInSession): boolean {
  if (item.status === 'validating' || item.status === 'failed') return true;
  if (item.tempWork._source.type === 'dropbox' && item.status !== 'synced') return true;
  const work = getStoredWork(item);
  return work !== null && !canEditWork(editorSession, work);
}

/** A work that somebody deleted, or took all credits from, while it was open here. */
export function isWorkGone(item: EditableWorkSetItem): boolean {
  return item.status === 'synced' && (Boolean(item.work.deletedDate) || item.work.credits.length === 0);
}

/** Tells a photo from the others of its set, by its place; one alone needs no name. */
export const getPhotoName = (index: number, count: number) => (count > 1 ? `${t('photo')} ${index + 1}` : '');

export interface WorkItemPicture {
  /** On the phone, or a small copy from elsewhere. */
  readonly previewUrl: string | null;
  readonly storedUrl: string | null;
  readonly width: number;
  readonly height: number;
}

/** Null while there is nothing to show yet. */
export function getWorkItemPicture(item: EditableWorkSetItem): WorkItemPicture | null {
  const work = getStoredWork(item);
  const stored = work && !work.deletedDate ? work : null;
  const { width, height } = stored ?? item.tempWork;
  const previewUrl = item.tempWork._previewUrl;
  const storedUrl = stored && getWorkImageInfo(stored, { size: 'medium' }).url;
  return (previewUrl || storedUrl) && width && height ? { previewUrl, storedUrl, width, height } : null;
}

/** The name of a file that has no picture to be known by. */
export function getFileName({ _source: source }: TempWork): string | null {
  return source.type === 'file' || source.type === 'dropbox' ? source.file.name : null;
}

/** The primary genre, then the others. */
export function formatGenres({ primaryCategory, tags }: Pick<Work, 'primaryCategory' | 'tags'>): string {
  if (!primaryCategory) return '';
  const others = tags.filter((slug) => slug !== primaryCategory && !isGlobalContentCategory(slug));
  return [primaryCategory, ...others].map(getContentCategoryTitleFromSlug).join(', ');
}
