import type { ComponentType } from 'react';

import { PlaceholderScreen } from './PlaceholderScreen';
import { type ScreenName, screenLoaders } from './screens';

export function getScreen(name: ScreenName): ComponentType {
  const load = screenLoaders[name];
  return typeof load === 'function' ? load() : PlaceholderScreen;
}
