import { DebugMenuScreen } from './DebugMenuScreen';

export const debugScreens = { DebugMenuScreen: () => DebugMenuScreen };
