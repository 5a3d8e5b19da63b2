import type { StackNavigationOptions, TransitionPreset } from '@react-navigation/stack';

import {
  getFeedWorkCollectionId,
  parseFeedTypeAndCategorySlugsFromParams,
} from '@/navigation/paths/feedTypes';
import { darkColors } from '@/ui/theme/palette';

type TransitionSpec = TransitionPreset['transitionSpec']['open'];

const SPRING: TransitionSpec = {
  animation: 'spring',
  config: {
    stiffness: 1000,
    damping: 500,
    mass: 1,
    overshootClamping: true,
    restDisplacementThreshold: 10,
    restSpeedThreshold: 10,
  },
};

/** A work fades in over the list that it was opened from, which stays in sight. */
export const WORK_DETAIL_SCREEN_OPTIONS: StackNavigationOptions = {
  cardOverlayEnabled: true,
  cardStyle: { flex: 1, backgroundColor: 'transparent' },
  headerShown: false,
  detachPreviousScreen: false,
  gestureEnabled: false,
  transitionSpec: { open: SPRING, close: SPRING },
  cardStyleInterpolator: ({ current: { progress } }) => ({
    cardStyle: {
      opacity: progress.interpolate({
        inputRange: [0, 0.5, 1],
        outputRange: [0, 0, 1],
        extrapolate: 'clamp',
      }),
    },
    overlayStyle: {
      opacity: progress.interpolate({ inputRange: [0, 1], outputRange: [0, 0.25], extrapolate: 'clamp' }),
      backgroundColor: darkColors.bg,
    },
  }),
};

/** A part of a picture's tile that has a counterpart in its detail. */
interface SharedElementInfo {
  readonly id: string;
  readonly animation: 'fade';
}

interface TransitionRoute {
  readonly name: string;
  readonly params?: Readonly<Record<string, unknown>>;
}

/** The parts that move between a work's screen and the one on the other side; `showing` while the work opens. */
type SharedElementsFunction = (
  route: TransitionRoute,
  other: TransitionRoute,
  showing: boolean,
) => readonly SharedElementInfo[];

const PARTS = ['', '-buttons', '-credits', '-love', '-mute'];

export function getWorkDetailSharedElements(slug: string, prefix = ''): readonly SharedElementInfo[] {
  return PARTS.map((part) => ({ id: `${prefix}${slug}${part}`, animation: 'fade' }));
}

/** By route. Going back, a work returns only into the list that it came from. */
export const workDetailSharedElements = {
  'profile-work-detail': ({ params = {} }, other, showing) => {
    const { slug, collection, credits } = params;
    if (!isText(slug) || credits) return [];
    if (other.name === 'profile-item-work-detail') return getProfileItemElements(other);

    const isOwnProfile =
      other.name === 'profile' && String(collection).startsWith(`profile/${toText(other.params?.slug)}`);
    return showing || isOwnProfile ? getWorkDetailSharedElements(slug) : [];
  },
  'profile-item-work-detail': (route) => getProfileItemElements(route),
  'list-work-detail': ({ params: { slug, collection, credits } = {} }) =>
    isText(slug) && collection && !credits ? getWorkDetailSharedElements(slug) : [],
  'feed-work-detail': ({ params = {} }, other, showing) => {
    const { slug, collection } = params;
    if (!isText(slug) || other.name === 'profile' || other.name === 'conversation') return [];
    if (other.name === 'profile-item-work-detail') return getProfileItemElements(other);

    const isOwnList =
      ['my-profile-screen', 'my-org-screen'].includes(other.name) ||
      (other.name === 'feed-screen' && collection === getFeedCollectionId(other));
    return showing || isOwnList ? getWorkDetailSharedElements(slug) : [];
  },
  'standalone-work-detail': () => [],
} satisfies Record<string, SharedElementsFunction>;

function getProfileItemElements({ params: { slug, collection } = {} }: TransitionRoute) {
  return isText(slug) && isText(collection)
    ? getWorkDetailSharedElements(slug, `profile-item-${collection}-`)
    : [];
}

function getFeedCollectionId({ params = {} }: TransitionRoute): string {
  const { feedType, categorySlugs } = parseFeedTypeAndCategorySlugsFromParams(params);
  return getFeedWorkCollectionId(feedType, categorySlugs);
}

const isText = (value: unknown): value is string => typeof value === 'string' && value !== '';
const toText = (value: unknown) => (isText(value) ? value : '');
