import type { ComponentType } from 'react';

import { type ScreenName, screenLoaders } from './screens';

export const getScreen = (name: ScreenName): ComponentType => screenLoaders[name]();
