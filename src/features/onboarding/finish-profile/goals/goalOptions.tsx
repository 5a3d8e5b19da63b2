import { BookOpenTextIcon } from 'phosphor-react-native/src/icons/BookOpenText';
import { BuildingsIcon } from 'phosphor-react-native/src/icons/Buildings';
import { HandshakeIcon } from 'phosphor-react-native/src/icons/Handshake';
import { ImagesIcon } from 'phosphor-react-native/src/icons/Images';
import { MoneyWavyIcon } from 'phosphor-react-native/src/icons/MoneyWavy';
import { RainbowCloudIcon } from 'phosphor-react-native/src/icons/RainbowCloud';

/** What a person may want here, in the order of the choices. */
export const creativeGoals = [
  'buildPortfolio',
  'findPeopleToWorkWith',
  'getHiredForJobs',
  'findAnAgency',
  'getPublished',
  'getInspiredByOthersWork',
] as const;

export type CreativeGoal = (typeof creativeGoals)[number];

export const goalDrawings = {
  buildPortfolio: ImagesIcon,
  findPeopleToWorkWith: HandshakeIcon,
  getHiredForJobs: MoneyWavyIcon,
  findAnAgency: BuildingsIcon,
  getPublished: BookOpenTextIcon,
  getInspiredByOthersWork: RainbowCloudIcon,
} as const;
