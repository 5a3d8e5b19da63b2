import { afterPicture } from '@/core/afterPicture';
import type { ApiClient } from '@/core/api/ApiClient';
import { settled } from '@/core/requests/changes';
import type { Session } from '@/core/session/session';
import { config } from '@/core/settings/config';
import { platformOS } from '@/core/settings/thisPlatform';
import type { ContentType } from '@/core/vocabulary/enums';

import {
  initAmplitude,
  initPosthog,
  logEvent,
  logRevenue,
  setUserProperties,
  type EventProperties,
} from './analytics';
import { recordPageView, type TrackingPageView } from './trackingSession';

export { deviceInfo } from '@/platform/device';

interface TrackingEvent {
  /** camelCase, as a rule a past verb and its object: "viewedWork". */
  readonly type: string;
  readonly data?: EventProperties | null;
}

/** What a screen says about its page. */
export interface PageViewInfo {
  readonly title: string;
  /** Lower-case words joined by dashes: "work-detail". */
  readonly contentGroup: string;
  /** Usually begins with "viewed". */
  readonly eventType: string;
  readonly data?: EventProperties | null;
}

/** What a share action gets. */
export interface ContentShareInfo {
  readonly contentType: ContentType;
  readonly contentSlug: string;
  readonly contentUrl: string;
  readonly contentTitle: string;
  readonly isPrivateContent: boolean;
}

/** Sends one event. It never fails: nobody waits for analytics. */
export async function trackEvent(
  session: Session,
  event: TrackingEvent,
  userProperties?: EventProperties | null,
): Promise<void> {
  try {
    initPosthog(session);
    await initAmplitude(session, config.amplitudeApiKey, () => {
      if (userProperties) setUserProperties(userProperties);
      logEvent(event.type, event.data ?? undefined);
      logEventRevenue(event);
    });
  } catch (error) {
    console.log('Failed to track event', event, error);
  }
}

export async function trackPageView(session: Session, page: PageViewInfo & { readonly path: string }) {
  const { path, contentGroup, eventType, data } = page;
  if (!path) console.warn('No path provided to trackPageView');
  // What follows the path may name people.
  await trackPageViewEvent(session, {
    path: path.split('?')[0]!,
    query: null,
    contentGroup,
    eventType,
    data,
  });
}

export async function trackPageViewEvent(
  session: Session,
  { data, ...page }: Omit<TrackingPageView, 'dateCreated'> & { readonly data?: EventProperties | null },
): Promise<void> {
  try {
    await recordPageView(page);
    const { path, query, contentGroup, eventType } = page;
    const properties = Object.entries({ ...data, path, query, contentGroup }).filter(
      ([, value]) => value != null,
    );
    await trackEvent(session, { type: eventType, data: Object.fromEntries(properties) as EventProperties });
  } catch (error) {
    console.log('Tracking error', error);
  }
}

interface ViewedContent {
  readonly contentType: ContentType;
  readonly slug: string;
}

export async function trackContentView(apiClient: ApiClient, { contentType, slug }: ViewedContent) {
  try {
    await new Promise<void>(afterPicture);
    await apiClient.post('/v2/content-view', { contentType, slug });
  } catch (error) {
    console.log('Content view failed', error);
  }
}

/** Counts a share that has happened. Fails when the request does. */
export async function trackContentShare(
  apiClient: ApiClient,
  {
    contentType,
    slug,
    shareType,
    shareParams,
  }: ViewedContent & { readonly shareType: string; readonly shareParams?: object | null },
): Promise<void> {
  // The link of a new invite may go out before the service knows of it, and shares of nothing are not counted.
  if (contentType === 'invite') await settled(`invite/${slug}`);
  await apiClient.post('/v2/content-share', {
    contentType,
    slug,
    shareType,
    shareParams: shareParams ? JSON.stringify(shareParams) : null,
    appPlatform: platformOS,
  });
}

/** The address with the member's referral in it; what is no address stays as it is. */
export function getUrlWithReferralCode({
  url,
  referringProfileId,
}: {
  url: string;
  referringProfileId: number;
}): string {
  const address = url.startsWith('/') ? config.appUrl + url : url;
  try {
    const parsed = new URL(address);
    parsed.searchParams.set('r', String(referringProfileId));
    return parsed.toString();
  } catch {
    return address;
  }
}

function logEventRevenue({ type, data }: TrackingEvent) {
  if (type !== 'finishedSubmission' || !data?.amountPaid) return;

  const option = data.optId ? `.option.${data.optId}` : '';
  logRevenue({
    productId: `submissionCategory.${data.catId}${option}`,
    amountPaid: Number(data.amountPaid) / 100, // cents
    quantity: 1,
    revenueType: 'submission',
  });
}
