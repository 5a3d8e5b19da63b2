import { config } from '@/core/settings/config';
import { t } from '@/core/texts/translations';
import type { ContentShareInfo } from '@/core/tracking/tracking';
import type { WorkListInfo } from '@/features/photos/sources/listWorkCollection';

/** The list's name for analytics. */
export function getListTitle(listId: string | null | undefined): string {
  if (listId === 'staff-selections') return t('staffSelections');
  if (listId === 'most-popular') return t('mostPopular');
  return t(listId === 'loved' ? 'stuffILove' : 'list');
}

export function getWorkListContentShareInfo({ id, title, curator }: WorkListInfo): ContentShareInfo {
  return {
    contentType: 'workList',
    contentSlug: `${curator.slug}/${id}`,
    contentUrl: `${config.appUrl}/${curator.slug}/lists/${id}`,
    contentTitle: title,
    isPrivateContent: false,
  };
}
