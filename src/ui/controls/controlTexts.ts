export const controlTexts = {
  checkMarkedFields: 'Please check the marked fields.',
  clear: 'Clear',
  noResults: 'No results',
  save: 'Save',
  search: 'Search',
  selectDay: 'Select a day',
  selectMonth: 'Select a month',
  selectYear: 'Select a year',
  submit: 'Submit',
  leave: 'Leave',
  leaveThisScreen: 'Leave this screen?',
  unsavedChanges: 'You have unsaved changes. If you leave, you will lose them.',
  username: 'Username',
  usernameDescription:
    'This will be used for your Pelgra profile and your Pelgra website, if you choose to create one.',
  done: 'Done',
  edit: 'Edit',
} as const;
