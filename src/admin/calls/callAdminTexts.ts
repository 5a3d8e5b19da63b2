export const callAdminTexts = {
  categoryBoost: 'Call boost',
  closeDate: 'Closes',
  editCategory: 'Edit Call',
  openDate: 'Opens',
  orgBoost: 'Magazine boost',
  publishedDate: 'Published',
  themed: 'Themed',
  unset: 'Unset',
} as const;
