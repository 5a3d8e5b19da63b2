import { isRecord } from '@/core/errors';
import { t } from '@/core/texts/translations';

export interface FriendlyErrorInfo {
  readonly title: string;
  readonly message: string | null;
}

/** Tells any failure in words for the member. */
export function getFriendlyErrorInfo(error: unknown): FriendlyErrorInfo {
  const title = t('somethingWentWrong');
  if (!isRecord(error)) return { title, message: null };

  const { name, rootError } = error;
  const url = getRequestUrl(error);
  const status = isRecord(error.response) ? error.response.status : null;

  const serverText = name === 'ApiUserError' ? getServerText(error) : null;
  if (serverText) return { title, message: serverText };

  // The address is that of the service's record, which says nothing to members.
  if (name === 'ApiNotFoundError') return { title: t('notFoundTitle'), message: t('resourceNotFound') };
  if (status === 404) {
    return { title, message: t('resourceNotFound') + (url ? `\n${url.pathname}${url.search}` : '') };
  }
  if (name === 'ApiUnauthorizedError') {
    return { title: t('unauthorizedTitle'), message: t('unauthorizedMessage') };
  }
  if (
    name === 'ApiBadResponse' &&
    isRecord(rootError) &&
    /maintenance in progress/i.test(String(rootError.message))
  ) {
    return { title: t('maintenanceTitle'), message: t('maintenanceMessage') };
  }

  if (name === 'ApiNetworkError') return { title, message: t('checkConnection') };
  // Our own words are plain errors; what others say of a failure is for our reports.
  const ownText = name === 'Error' && typeof error.message === 'string' ? error.message : '';
  return { title, message: ownText || t('pleaseTryAgain') };
}

function getServerText({ json }: Record<string, unknown>): string | null {
  const text = isRecord(json) && isRecord(json.data) ? json.data.message : null;
  return typeof text === 'string' && text !== '' ? text : null;
}

function getRequestUrl({ info }: Record<string, unknown>): URL | null {
  if (!isRecord(info) || typeof info.url !== 'string') return null;
  try {
    return new URL(info.url);
  } catch {
    return null;
  }
}
