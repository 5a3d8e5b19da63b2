export const callsScreens = {
  GetPublishedScreen: { title: 'Calls for Work', promise: 'Magazines that look for photos like yours.' },
  CallForWorkScreen: {
    title: 'Call for work',
    promise: 'What the magazine looks for, until when, and how to submit.',
  },
};
