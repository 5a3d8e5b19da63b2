import type { Profile } from '@/features/profile/profile';

import type { Conversation } from './conversation';
export function ConversationSidebar(_props: {
  readonly forProfile: Profile;
  readonly otherProfile: Profile;
  readonly conversation: Conversation;
}) {
  return null;
}
