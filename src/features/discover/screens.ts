import { OmnisearchScreen } from './omnisearch/OmnisearchScreen';
import { WorkSearchScreen } from './photos/WorkSearchScreen';
import { DiscoverScreen } from './screen/DiscoverScreen';
import { FindPeopleScreen } from './screen/FindPeopleScreen';

export const discoverScreens = {
  DiscoverScreen: () => DiscoverScreen,
  FindPeopleScreen: () => FindPeopleScreen,
  OmnisearchScreen: () => OmnisearchScreen,
  WorkSearchScreen: () => WorkSearchScreen,
};
