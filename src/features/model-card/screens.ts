export const modelCardScreens = {
  ModelCheckupScreen: null,
};
