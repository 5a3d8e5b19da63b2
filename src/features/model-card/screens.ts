export const modelCardScreens = {
  ModelCheckupScreen: { title: 'Model card', promise: 'Keep your digitals and measurements up to date.' },
};
