export const contactTexts = {
  connectContacts: 'Connect Contacts',
  weNeedPermission: 'We Need Your Permission',
  missingContactsPermission:
    'To find people you know, allow Pelgra to read your contacts in the settings of your phone.',
  unableToConnectContacts: 'We couldn’t connect your contacts. Please try again.',
  noContactsFound: 'No contacts found',
  findPeopleYouKnow: 'Find People You Know',
  connectingContactsIsFastest: 'Connecting your contacts is the fastest\nway to grow your network',
  connectAll: 'Connect All',
  connectedAll: 'Connected',
  sent: 'Sent',
  collabsWithYou: { one: '1 collab with you', other: '{{count}} collabs with you' },
  connectionsOnPelgra: { one: '1 connection on Pelgra', other: '{{count}} connections on Pelgra' },

  shareLinkInstead: 'Share Link Instead',
  suggestedContacts: 'Suggested Contacts',
  allContacts: 'All Contacts',
} as const;
