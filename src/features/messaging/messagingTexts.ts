export const messagingTexts = {
  countOfNew: '{{count}} new',
  attachFile: 'Attach a file',
  messageAsName: 'Message as {{name}}',
  messageToNameNotSent: 'Your message to {{name}} was not sent. Open the chat to try again.',
  readMore: 'Read More',
  removeAttachment: 'Remove attachment',

  // Staying safe
  acknowledgeMessagesYouAppreciate: 'Reply to messages you appreciate, even if the answer is no.',
  alwaysCommunicateOnPelgra:
    'Always communicate on Pelgra. We can only help with what was said and agreed here',
  beSafeBeProfessional: 'Be safe, be professional',
  iUnderstand: 'I Understand',
  noInappropriateOrSpammyComments: 'Send no spam, and nothing that you wouldn’t say on set.',
  protectYourself: 'Protect Yourself',
  reportSuspiciousBehavior: 'Report whoever makes you feel unsafe or asks for money.',

  // The list
  noMessages: 'No messages',
  noMessagesYet: 'No messages yet',
  unread: 'Unread',

  // Conversations
  brand: 'Brand',
  publisher: 'Publisher',
  sendMessageAs: 'Send message as',
  directMessage: 'Direct message',
  messageCopied: 'Message copied',
  thisMemberHasBlockedOrg: 'This member has blocked {{orgName}}',
  editors: 'editors',
  businessOwners: 'business owners',
  directMessagesLimited: 'Direct messages are limited',
  youCannotMessageDirectly: 'You can’t write to {{repsLabel}} directly.',
  toReachThemContact: 'To reach {{name}}, write to {{company}}:',
  toReachThemContactCompanies: 'To reach {{name}}, write to one of their companies:',
  pendingMemberOutOfNetworkMessageTitle: 'Complete your profile to write to {{name}}',
  limitedMemberOutOfNetworkMessageTitle: 'You can’t write to {{name}} yet',
  limitedMemberOutOfNetworkMessageDesc:
    'Until your profile is approved, you can write to organisations, and to people whom you know or have worked with.',

  originalBid: 'Original bid',
} as const;
