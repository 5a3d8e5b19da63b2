import { InvariantError } from '@/core/errors';
import { config } from '@/core/settings/config';
import type { Work } from '@/domain/works/work';
import { getCreditsForDisplay } from '@/domain/works/workCredits';
import { getCaption } from '@/domain/works/workRules';
import { getWebPathFromRoute } from '@/navigation/paths/webPaths';
import { getWorkDetailRoute } from '@/navigation/routeHelpers';
import type { RouteParams } from '@/navigation/routeNames';

const MOST_CREDITS = 5;
const PADDING = 15;
const FOOTER_HEIGHT = 60;
const LINE_HEIGHT = 18;
const SPACER = 10;
const BORDERS = 2;

/** Who is named on the card of a work on another site. */
export function getWorkEmbedCredits(work: Work, viewerProfileId: number | null) {
  const { sortedCredits, publicationCredit } = getCreditsForDisplay({
    workCredits: work.credits,
    uploaderProfileId: work.uploaderProfileId,
    viewerProfileId,
    excludeBlocked: true,
  });
  // A line that says "+1 more" would take the place of that one name.
  const visibleCredits =
    sortedCredits.length > MOST_CREDITS ? sortedCredits.slice(0, MOST_CREDITS - 1) : sortedCredits;
  return {
    publicationCredit,
    visibleCredits,
    extraCreditsCount: sortedCredits.length - visibleCredits.length,
  };
}

/** The sizes of the card. The page that shows it gives it this height. */
export function getWorkEmbedDimensions(requestedWidth: number, work: Work, viewerProfileId: number | null) {
  const width = Math.min(400, Math.max(300, requestedWidth));
  const workWidth = width - BORDERS;
  const workHeight = Math.round((work.height / work.width) * workWidth);

  const { visibleCredits, extraCreditsCount } = getWorkEmbedCredits(work, viewerProfileId);
  const lineCount = visibleCredits.length + (extraCreditsCount > 0 ? 1 : 0);
  const captionHeight = getCaption(work) ? LINE_HEIGHT + SPACER : 0;
  const textHeight = captionHeight + Math.max(50, LINE_HEIGHT * lineCount);

  return {
    width,
    workWidth,
    workHeight,
    textContentPadding: PADDING,
    vertSpacer: SPACER,
    footerHeight: FOOTER_HEIGHT,
    textLineHeight: LINE_HEIGHT,
    height: workHeight + 2 * PADDING + textHeight + FOOTER_HEIGHT + BORDERS,
  };
}

/** The work's page on the web. */
export function getWorkAddress(slug: string, collectionId: string | null, params: RouteParams = {}): string {
  const route = getWorkDetailRoute(slug, 'standalone-work-detail', { collectionId, ...params });
  const { path } = getWebPathFromRoute(route);
  if (!path) throw new InvariantError('Missing path for work embed');
  return config.appUrl + path;
}

/** The frame that shows a work on another site. The address is encoded: nothing in it can end the attribute. */
export function getEmbedCode(address: string, height: number): string {
  return `<iframe width="100%" height=${height} src="${address}" frameBorder="0"></iframe>`;
}
