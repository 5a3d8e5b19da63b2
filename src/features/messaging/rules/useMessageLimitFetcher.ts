import type { ApiClient } from '@/core/api/ApiClient';
import { apiPath } from '@/core/api/apiPath';
import { useFetcher } from '@/core/requests/useFetcher';
import { ApprovedLevel, type ContentType } from '@/core/vocabulary/enums';
import { getConversationThing } from '@/domain/messages/conversationApi';
import type { Profile } from '@/domain/profile/profile';
import { useReturn } from '@/ui/loading/useReturn';

interface MessageWay {
  readonly from: Profile;
  readonly to: Profile;
  readonly conversationId: number | null;
  readonly relatedContentType: ContentType | null;
  readonly relatedContentId: number | null;
}

export interface MessageInfo extends Pick<MessageWay, 'from' | 'to'> {
  readonly inNetwork: boolean;
  readonly canSendMessage: boolean;
}

type Question = Omit<MessageWay, 'from' | 'to'> & { readonly fromSlug: string; readonly toSlug: string };

/** Asked again for a sender who was approved meanwhile: that may change the answer. */
async function isInNetworkMessage(
  apiClient: ApiClient,
  { fromSlug, toSlug, conversationId, relatedContentType, relatedContentId }: Question,
): Promise<boolean> {
  const path = apiPath`/v2/profiles/${fromSlug}/conversations/is-in-network/${toSlug}`;
  const about = {
    conversationId: conversationId ?? undefined,
    relatedContentType: relatedContentType ?? undefined,
    relatedContentId: relatedContentId ?? undefined,
  };
  return (await apiClient.getRequiredRecord<{ readonly boolean: boolean }>(path, 'boolean', about)).boolean;
}

/** Whether a member may write to another. The answer can change while they are elsewhere. */
export function useMessageLimitFetcher({ from, to, ...about }: MessageWay) {
  const { securityLevel } = from;
  // Who follows each other may write to each other, and everybody may answer.
  const things = [`follow/${to.id}`, getConversationThing(about.conversationId)];
  const { req, refresh } = useFetcher(
    isInNetworkMessage,
    { ...about, fromSlug: from.slug, toSlug: to.slug, securityLevel },
    { about: things },
  );
  useReturn(() => {
    if (!req.loading && !req.error) void refresh();
  });

  const { data: inNetwork } = req;
  const info: MessageInfo | null =
    inNetwork === null ? null : { from, to, inNetwork, canSendMessage: canSendMessage(from, to, inNetwork) };
  return { req: { ...req, data: info }, refresh };
}

/** Until a member is approved, they write to organisations, and to people of their network. */
export function canSendMessage(
  from: Pick<Profile, 'securityLevel'>,
  to: Pick<Profile, 'profileType'>,
  inNetwork: boolean,
): boolean {
  return inNetwork || from.securityLevel >= ApprovedLevel || to.profileType === 'organization';
}
