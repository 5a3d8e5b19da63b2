export const addWorkScreens = {
  AddWorkScreen: null,
  EditWorkScreen: null,
};
