import { InvariantError } from '@/core/errors';
import type { Profile } from '@/domain/profile/profile';
import type { Credit, Work } from '@/domain/works/work';
import { DEFAULT_COPYRIGHT_HOLDER, type EditableCreditInfo } from '@/domain/works/workCredits';
import { getFileExtension } from '@/ui/media/attachments';
import { loadImage, loadImageDimensions } from '@/ui/media/imageSizes';
import { getWorkImageInfo } from '@/ui/media/imageUrls';
import type { PickedFile } from '@/ui/media/pickedFile';

import { getUnsentWorkTexts } from './unsentWorkTexts';
import type { DropboxFile, TempWork, WorkSource } from './workSet';

const THUMBNAIL_PATIENCE_MS = 1500;
const UNKNOWN_SIZE = { width: 0, height: 0 };

let lastTempWorkId = 0;
let lastTempCreditId = 0;

/** Stands for a credit until the service has it. */
export function createTempCredit(
  creditedProfile: Profile,
  editableInfo: Partial<EditableCreditInfo> = {},
): Credit {
  lastTempCreditId -= 1;
  return {
    id: lastTempCreditId,
    canEditWork: true,
    copyrightHolder: DEFAULT_COPYRIGHT_HOLDER,
    creditedProfile,
    dateCreated: Date.now(),
    deletedDate: null,
    deletedBy: null,
    showInPortfolio: true,
    specialtyNames: [creditedProfile.defaultSpecialtyName],
    status: 'approved',
    coord: null,
    ...editableInfo,
  };
}

export function isTempCreditId(id: number): boolean {
  return id <= 0;
}

interface TempWorkOwners {
  /** Whose work it is going to be. */
  readonly forProfile: Profile;
  /** The member who adds it. */
  readonly uploader: Profile;
}

type NewTempWork = TempWorkOwners &
  Pick<TempWork, '_source' | '_previewUrl' | 'extension' | 'width' | 'height'> &
  Partial<Pick<TempWork, 'caption' | 'wardrobeCreditsText' | 'tags' | 'primaryCategory' | 'credits'>>;

function createTempWork({
  forProfile,
  uploader,
  credits = [createTempCredit(forProfile)],
  ...given
}: NewTempWork): TempWork {
  lastTempWorkId += 1;
  return {
    _tempId: lastTempWorkId,
    _fileInfo: null,
    id: null,
    slug: null,
    uuid: null,
    type: 'image',
    isPrivate: true,
    caption: null,
    wardrobeCreditsText: null,
    tags: [],
    primaryCategory: null,
    credits,
    duration: null,
    editRights: [],
    externalId: null,
    loveCount: 0,
    commentCount: 0,
    shareCount: 0,
    uploaderProfileId: uploader.id,
    dateCreated: Date.now(),
    dateMadePublic: null,
    ...given,
  };
}

/** What the member picked, as a work that can be shown and edited at once. */
export async function createTempWorkFromSource({
  source,
  ...owners
}: TempWorkOwners & { readonly source: WorkSource }): Promise<TempWork> {
  switch (source.type) {
    case 'file': {
      const { src, width, height } = await readPickedImage(source.file);
      const extension = getFileExtension(source.file.name);
      return createTempWork({ ...owners, _source: source, _previewUrl: src, extension, width, height });
    }
    case 'dropbox': {
      const { link, name } = source.file;
      const size = await loadImageDimensions(link, { timeout: THUMBNAIL_PATIENCE_MS }).catch(
        () => UNKNOWN_SIZE,
      );
      return createTempWork({
        ...owners,
        _source: source,
        _previewUrl: getLargeThumbnail(source.file),
        extension: getFileExtension(name),
        width: size.width,
        height: size.height,
      });
    }
    case 'drive': {
      const extension = getFileExtension(source.file.name);
      return createTempWork({ ...owners, _source: source, _previewUrl: null, extension, ...UNKNOWN_SIZE });
    }
    case 'portfolio':
      return createTempWorkFromSyncedWork({ ...owners, work: source.work });
    default:
      throw new InvariantError(`unsupported source: ${source.type}`);
  }
}

export function createTempWorkFromSyncedWork({
  work,
  source = { type: 'portfolio', work },
  ...owners
}: TempWorkOwners & { readonly work: Work; readonly source?: WorkSource }): TempWork {
  const { credits, caption, wardrobeCreditsText, tags, primaryCategory, width, height, extension } = work;
  const _previewUrl = getWorkImageInfo(work, { size: 'medium' }).url;
  const info = { credits, caption, wardrobeCreditsText, tags, primaryCategory, ...getUnsentWorkTexts(work) };
  return createTempWork({ ...owners, ...info, _source: source, _previewUrl, width, height, extension });
}

/** Only pictures of the phone's own library tell their size. */
async function readPickedImage(file: PickedFile) {
  return loadImage(file).catch(() => ({ ...UNKNOWN_SIZE, src: null }));
}

function getLargeThumbnail({ thumbnailLink }: DropboxFile): string | null {
  return thumbnailLink?.replace('bounding_box=75&mode=fit', 'bounding_box=800&mode=fit') ?? null;
}
