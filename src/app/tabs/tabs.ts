import type { ComponentType } from 'react';

import type { TextKey } from '@/core/texts/translations';
import { getJobBoardRoute } from '@/navigation/routeHelpers';
import type { TabRouteName } from '@/navigation/routeNames';
import { FeedActiveIcon } from '@/ui/icons/FeedActiveIcon';
import { FeedIcon } from '@/ui/icons/FeedIcon';
import { GetPublishedActiveNavIcon } from '@/ui/icons/GetPublishedActiveNavIcon';
import { GetPublishedNavIcon } from '@/ui/icons/GetPublishedNavIcon';
import { JobBoardActiveIcon } from '@/ui/icons/JobBoardActiveIcon';
import { JobBoardIcon } from '@/ui/icons/JobBoardIcon';
import { MyNetworkActiveIcon } from '@/ui/icons/MyNetworkActiveIcon';
import { MyNetworkIcon } from '@/ui/icons/MyNetworkIcon';
import type { NavIconProps } from '@/ui/navigation/IconNavItem';

import { ProfileHeadshotNavIcon } from './ProfileHeadshotNavIcon';

export interface Tab {
  readonly name: TabRouteName;
  readonly label: TextKey;
  readonly icon: ComponentType<NavIconProps & { readonly size: number }>;
  readonly activeIcon: Tab['icon'];
  /** What a second press opens the tab with; its screen then starts from the top, or loads anew. */
  readonly getRefreshParams?: (now: number) => object;
}

/** The tabs that the member sees, from left to right. */
export const tabs: readonly Tab[] = [
  {
    name: 'feed',
    label: 'inspo',
    icon: FeedIcon,
    activeIcon: FeedActiveIcon,
    // The feed keeps its genre.
    getRefreshParams: (now) => ({ screen: 'feed-screen', params: { refreshedAt: now }, merge: true }),
  },
  {
    name: 'discover',
    label: 'network',
    icon: MyNetworkIcon,
    activeIcon: MyNetworkActiveIcon,
    getRefreshParams: (now) => ({ refreshKey: now }),
  },
  {
    name: 'jobs',
    label: 'jobs',
    icon: JobBoardIcon,
    activeIcon: JobBoardActiveIcon,
    getRefreshParams: (now) => getJobBoardRoute({ refreshKey: now }).params!,
  },
  {
    name: 'get-published',
    label: 'submit',
    icon: GetPublishedNavIcon,
    activeIcon: GetPublishedActiveNavIcon,
    getRefreshParams: (now) => ({ refreshKey: now }),
  },
  { name: 'menu', label: 'menu', icon: ProfileHeadshotNavIcon, activeIcon: ProfileHeadshotNavIcon },
];
