import { type ContentType, contentTypes } from '@/core/vocabulary/enums';
import { readFlag, readNumber, readText } from '@/navigation/readParams';
import type { RouteParams } from '@/navigation/routeNames';

/** What a conversation is opened with. */
export interface ConversationDetailParams {
  /** In whose name the member writes. */
  readonly slug: string | null;
  readonly otherSlug: string | null;
  readonly conversationId: number | null;
  readonly showMessageBar: boolean;
  readonly initialMessageText: string | null;
  readonly relatedContentType: ContentType | null;
  readonly relatedContentId: number | null;
  readonly relatedContentSlug: string | null;
}

export function parseConversationDetailParams(params: RouteParams): ConversationDetailParams {
  return {
    slug: readText(params.slug),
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
