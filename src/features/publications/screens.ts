import { PublicationDetailScreen } from './detail/PublicationDetailScreen';
import { AddPublicationScreen } from './edit/AddPublicationScreen';
import { EditPublicationScreen } from './edit/EditPublicationScreen';

export const publicationsScreens = {
  PublicationDetailScreen: () => PublicationDetailScreen,
  AddPublicationScreen: () => AddPublicationScreen,
  EditPublicationScreen: () => EditPublicationScreen,
};
