import { ModelCheckupScreen } from './checkup/ModelCheckupScreen';

export const modelCardScreens = { ModelCheckupScreen: () => ModelCheckupScreen };
