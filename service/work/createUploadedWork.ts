import type { Size } from '../pictures/size';
import { createWorkSlug } from './createWorks';
import type { StoredWork } from './works';

interface UploadedPicture extends Size {
  readonly uuid: string;
  readonly extension: string;
}

/** A work that was just made of an uploaded picture, and that nobody else has seen yet. */
export function createUploadedWork(
  id: number,
  picture: UploadedPicture,
  uploaderProfileId: number,
): StoredWork {
  const { uuid, extension, width, height } = picture;
  return {
    id,
    slug: createWorkSlug(id),
    uuid,
    print: null,
    type: 'image',
    extension,
    width,
    height,
    caption: null,
    wardrobeCreditsText: null,
    primaryCategory: null,
    tags: [],
    credits: [],
    editRights: [],
    uploaderProfileId,
    isPrivate: true,
    hasSensitiveContent: false,
    muted: false,
    lovedBy: new Set(),
    coverOf: new Set(),
    commentCount: 0,
    shareCount: 0,
    dateCreated: Date.now(),
    dateMadePublic: null,
    deletedDate: null,
    adminTags: [],
  };
}
