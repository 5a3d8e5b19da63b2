import { config } from '@/core/settings/config';

/** The call that a member wanted to submit to before they signed up. */
export interface CallTarget {
  readonly orgSlug: string;
  readonly catSlug: string;
  readonly source: string | null;
  readonly groupId: string | null;
  readonly buttonUsed: string | null;
}

/** Reads /vela/submissions/summer/start; null for any other page. */
export function parseCallForWorkParamsFromTarget(target: string): CallTarget | null {
  try {
    const { origin, pathname, searchParams } = new URL(target, config.appUrl);
    const [, orgSlug, submissions, catSlug, start, ...rest] = pathname.split('/').map(decodeURIComponent);
    const isStart = submissions === 'submissions' && start === 'start' && rest.length === 0;
    if (origin !== new URL(config.appUrl).origin || !isStart || !orgSlug || !catSlug) return null;
    return {
      orgSlug,
      catSlug,
      source: searchParams.get('source'),
      groupId: searchParams.get('groupId'),
      buttonUsed: searchParams.get('buttonUsed'),
    };
  } catch {
    return null;
  }
}
