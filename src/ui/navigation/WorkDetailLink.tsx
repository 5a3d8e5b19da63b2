import { isModifiedWebLinkEvent } from '@/core/settings/thisPlatform';
import { getWorkDetailRoute, type WorkDetailParams } from '@/navigation/routeHelpers';
import type { WorkImageSize } from '@/ui/media/imageUrls';

import { Link, type LinkViewProps } from './Link';

/** The work opened last, and the picture that its tile showed: the detail starts from them. */
export let lastWorkSlugNavigatedTo: string | null = null;
export let lastWorkFeedItemImageSize: WorkImageSize | null = null;

interface WorkDetailPress {
  readonly event?: unknown;
  readonly slug: string;
  readonly routeName: string;
  readonly feedItemImageSize?: WorkImageSize | null;
}

/** Called by whatever opens a work, before it does. */
export function handleWorkDetailLinkPress({ event, slug, feedItemImageSize }: WorkDetailPress) {
  if (isModifiedWebLinkEvent(event)) return; // the work opens elsewhere
  lastWorkSlugNavigatedTo = slug;
  lastWorkFeedItemImageSize = feedItemImageSize ?? null;
}

interface WorkDetailLinkProps extends LinkViewProps, Omit<WorkDetailPress, 'event'> {
  readonly params?: WorkDetailParams;
}

export function WorkDetailLink({
  slug,
  routeName,
  params,
  feedItemImageSize,
  onPress,
  ...linkProps
}: WorkDetailLinkProps) {
  function handlePress() {
    handleWorkDetailLinkPress({ slug, routeName: 'standalone-work-detail', feedItemImageSize });
    onPress?.();
  }
  return <Link {...linkProps} {...getWorkDetailRoute(slug, routeName, params)} onPress={handlePress} />;
}
