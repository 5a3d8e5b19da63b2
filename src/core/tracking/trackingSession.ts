import { Dimensions } from 'react-native';

import { isRecord } from '@/core/errors';
import { deviceName } from '@/core/push/deviceName';
import { createQueue } from '@/core/requests/createQueue';
import { platformOS } from '@/core/settings/thisPlatform';
import { getValue, removeValue, setValue } from '@/core/storage/storage';
import { currentLocale } from '@/core/texts/translations';
import { randomUuid } from '@/platform/random';

import { clearAmplitude, clearPosthog } from './analytics';

type Query = { readonly [name: string]: string };

/** One visit: what brought the member here, and with what device. */
export type ClientTrackingSession = ReturnType<typeof createTrackingSession>;

export interface TrackingPageView {
  readonly eventType: string;
  readonly dateCreated: number;
  readonly path: string;
  readonly query: Query | null;
  readonly contentGroup: string;
}

interface TrackingPayload {
  readonly session: ClientTrackingSession;
  readonly pageViews: readonly TrackingPageView[];
}

const STORAGE_KEY = 'pelgraTracking';
const MAX_VISIT_MS = 30 * 60 * 1000;
const MAX_PAGE_VIEWS = 100;

// Two page views at the same moment would otherwise both add to the same old list.
const inOrder = createQueue();

/** Adds a page view to the visit, or begins a new visit with it. */
export function recordPageView(page: Omit<TrackingPageView, 'dateCreated'>): Promise<void> {
  return inOrder(async () => {
    const stored = await loadPayload();
    const now = Date.now();
    const pageView = { ...page, dateCreated: now };
    const age = stored ? now - stored.session.dateCreated : Infinity;
    const visit = age >= 0 && age <= MAX_VISIT_MS ? stored : null; // a clock may be set back
    await setValue(STORAGE_KEY, {
      session: visit?.session ?? createTrackingSession(pageView),
      pageViews: [...(visit?.pageViews ?? []), pageView].slice(-MAX_PAGE_VIEWS),
    });
  });
}

export async function getTrackingSession(): Promise<ClientTrackingSession | null> {
  return (await inOrder(loadPayload))?.session ?? null;
}

/** What the member looked at just before the latest page view of this type. */
export async function getTrackingPageViewBeforeEvent(eventType: string): Promise<TrackingPageView | null> {
  const pageViews = (await inOrder(loadPayload))?.pageViews ?? [];
  const index = pageViews.findLastIndex((pageView) => pageView.eventType === eventType);
  return pageViews[index - 1] ?? null;
}

/** Forgets the visit and the member. */
export async function clearTrackingSession(): Promise<void> {
  try {
    await inOrder(() => removeValue(STORAGE_KEY));
  } catch {
    return;
  }
  void clearAmplitude();
  clearPosthog();
}

function createTrackingSession(landing: TrackingPageView) {
  return {
    uuid: randomUuid(),
    dateCreated: landing.dateCreated,
    referrerUrl: null, // only a web page has one
    referrerDomain: null,
    landingPath: landing.path,
    landingQuery: landing.query,
    landingContentGroup: landing.contentGroup,
    landingEventType: landing.eventType,
    userAgent: deviceName,
    platform: platformOS,
    language: currentLocale,
    screenWidth: Dimensions.get('window').width,
  };
}

async function loadPayload(): Promise<TrackingPayload | null> {
  const payload = await getValue(STORAGE_KEY).catch(() => null);
  return isPayload(payload) ? payload : null;
}

function isPayload(value: unknown): value is TrackingPayload {
  return (
    isRecord(value) &&
    isRecord(value.session) &&
    typeof value.session.dateCreated === 'number' &&
    Array.isArray(value.pageViews) &&
    value.pageViews.every(isRecord)
  );
}
