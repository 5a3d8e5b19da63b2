import { type ContentType, contentTypes } from '@/core/vocabulary/enums';
import { readFlag, readNumber, readText } from '@/navigation/readParams';
import type { RouteParams } from '@/navigation/routeNames';

export type ConversationDetailParams = ReturnType<typeof parseConversationDetailParams>;

/** What a conversation is opened with. */
export function parseConversationDetailParams(params: RouteParams) {
  return {
    slug: readText(params.slug), // in whose name the member writes
    otherSlug: readText(params.otherSlug),
    conversationId: readNumber(params.conversationId) || null,
    showMessageBar: readFlag(params.message) ?? false,
    initialMessageText: readText(params.body),
    relatedContentType: parseContentType(params.relatedContentType),
    relatedContentId: readNumber(params.relatedContentId) || null,
    relatedContentSlug: readText(params.relatedContentSlug),
  };
}

export function parseContentType(value: unknown): ContentType | null {
  return contentTypes.find((contentType) => contentType === value) ?? null;
}
