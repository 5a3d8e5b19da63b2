import { type ComponentType, createElement, Suspense, use } from 'react';

import { whenFirstScreenShown } from '@/core/start/firstScreen';
import { feedScreens } from '@/features/feed/screens';

import type { ScreenLoader, ScreenName } from './screens';
import { WaitingScreen } from './WaitingScreen';

type Loaders = Readonly<Partial<Record<ScreenName, ScreenLoader>>>;

const RETRY_MS = 500;

/** A browser has to read all code before it runs any: that of the feed comes first, and the rest while it is looked at. */
let loaders: Loaders = feedScreens;
let loading: Promise<Loaders> | null = null;
const screens = new Map<ScreenName, ComponentType>();

export function getScreen(name: ScreenName): ComponentType {
  const screen = screens.get(name) ?? loaders[name]?.() ?? createLateScreen(name);
  screens.set(name, screen);
  return screen;
}

function createLateScreen(name: ScreenName): ComponentType {
  const Screen = () => createElement((loaders[name] ?? use(loadAll())[name]!)());
  return () => createElement(Suspense, { fallback: createElement(WaitingScreen) }, createElement(Screen));
}

function loadAll(): Promise<Loaders> {
  loading ??= import('./screens').then(
    ({ screenLoaders }) => (loaders = screenLoaders),
    (error: unknown) => {
      setTimeout(() => (loading = null), RETRY_MS); // the screen offers to try again
      throw error;
    },
  );
  return loading;
}

/** A link to another page needs the rest at once. */
const opensFeed = /^\/(?:$|feed\b)/.test(location.pathname);

void (opensFeed ? whenFirstScreenShown() : Promise.resolve()).then(loadAll).catch(() => {});
