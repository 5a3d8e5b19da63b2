import { isRecord } from '@/core/errors';
import { type Session, getViewerProfile } from '@/core/session/session';
import type { ContentType } from '@/core/vocabulary/enums';
import { isRep } from '@/domain/profile/permissions';
import type { Profile } from '@/domain/profile/profile';
import type { Attachment } from '@/ui/media/attachments';

import type { AttachmentUpload } from './attachmentUploads';

/** What two profiles say to each other. */
export interface Conversation {
  readonly id: number;
  readonly participants: readonly ConversationParticipant[];
  /** Absent from one that was only just opened. */
  readonly latestMessage?: LatestMessage | null;
  readonly dateStarted: number;
}

interface LatestMessage extends Pick<Message, 'id' | 'profileId' | 'dateCreated'> {
  /** Absent where it is only files. */
  readonly body?: string | null;
}

interface ConversationParticipant {
  readonly profile: Profile;
  readonly dateLastSeen?: number | null;
}

export interface Message {
  /** Below 0 while the service has not confirmed it. */
  readonly id: number;
  /** Empty when it is only files. */
  readonly body: string;
  readonly profileId: number;
  /** Who wrote it in the name of an organisation. */
  readonly repId?: number | null;
  readonly dateCreated: number;
  readonly attachments?: readonly Attachment[] | null;
  /** The job that it was sent about. */
  readonly relatedContentType?: ContentType | null;
  readonly relatedContentId?: number | null;
  /** Only on its way. */
  readonly attachmentUploads?: readonly AttachmentUpload[];
  readonly sendError?: Error | null;
}

/** What the messages of a page are about. */
export interface RelatedContentEntry {
  readonly contentType: ContentType;
  readonly id: number;
  readonly data: unknown;
}

interface MessageContextData {
  readonly relatedContentData: readonly RelatedContentEntry[];
}

export function isMessageContextData(value: unknown): value is MessageContextData {
  return isRecord(value) && Array.isArray(value.relatedContentData);
}

/** The one that the acting profile talks to. */
export function getOtherProfile({ participants }: Conversation, { id }: Pick<Profile, 'id'>): Profile | null {
  return participants.find(({ profile }) => profile.id !== id)?.profile ?? null;
}

/** Staff may read along; only who takes part has seen a message by that. */
export function isParticipant({ participants }: Conversation, session: Session): boolean {
  const ownId = getViewerProfile(session)?.id;
  return participants.some(({ profile }) => profile.id === ownId || isRep(session, profile));
}
