import type { NavigationContainerRef, ParamListBase } from '@react-navigation/native';

import type { NativeLinking } from '@/app/start/nativeLinking';

/** The navigation container, for code outside the screens; empty while the app waits for a session. */
export const navigationRef: { current: NavigationContainerRef<ParamListBase> | null } = { current: null };

/** How paths are read by the screens in use: a visitor's, or a member's. */
export const linkingRef: { current: NativeLinking | null } = { current: null };
