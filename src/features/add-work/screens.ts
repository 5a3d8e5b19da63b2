export const addWorkScreens = {
  AddWorkScreen: { title: 'Add photos', promise: 'Post new photos and credit your team.' },
  EditWorkScreen: { title: 'Edit photo', promise: 'Change the title, the genre and the credits.' },
};
