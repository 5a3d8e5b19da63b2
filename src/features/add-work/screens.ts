import { AddWorkScreen } from './add/AddWorkScreen';
import { EditWorkScreen } from './edit/EditWorkScreen';

export const addWorkScreens = {
  AddWorkScreen: () => AddWorkScreen,
  EditWorkScreen: () => EditWorkScreen,
};
