import { MissionScreen } from './MissionScreen';

export const missionScreens = { MissionScreen: () => MissionScreen };
