import { isRecord } from '@/core/errors';
import type { Profile } from '@/features/profile/profile';
import type { Credit, Work } from '@/features/work/work';
import { getEditableCreditInfo } from '@/features/work/workCredits';
import { readBlob } from '@/platform/picker';
import type { PickedFile } from '@/ui/media/pickedFile';

import type { WorkSetStore } from './createWorkSetStore';
import { debounce } from './debounce';
import { getSavedPhotos, removeSavedPhotos, savePhotos } from './savedPhotos';
import { createTempCredit, createTempWorkFromSource } from './tempWork';
import { getCurrentWork } from './workItems';
import type { EditableWorkSetItem, TempWork, WorkSource } from './workSet';

const SAVE_PAUSE_MS = 500;

interface PhotoOwners {
  readonly forProfile: Profile;
  /** The member who adds them. */
  readonly uploader: Profile;
}

/** What the member picked and said about it. The file itself stays where the phone put it. */
interface UnsentPhoto {
  readonly source:
    | {
        readonly type: 'file';
        readonly file: Omit<PickedFile, 'blob'> & { readonly data: { readonly uri: string } };
      }
    | { readonly type: 'portfolio'; readonly work: Work };
  readonly info: Pick<Work, 'caption' | 'wardrobeCreditsText' | 'tags' | 'primaryCategory'>;
  readonly credits: readonly Pick<
    Credit,
    'creditedProfile' | 'specialtyNames' | 'copyrightHolder' | 'coord'
  >[];
}

interface UnsentPhotos {
  readonly forProfileId: number;
  readonly uploaderId: number;
  readonly photos: readonly UnsentPhoto[];
}

interface PhotoKeeperOptions extends PhotoOwners {
  readonly store: Pick<WorkSetStore, 'getView' | 'subscribe' | 'dispatch'>;
}

/**
 * The phone ends apps that it needs memory for, most of all while the camera is open. This keeps a set's photos until the
 * member is done with them, and puts back those that an ended app left. What the service got of them is found by its
 * file.
 */
export function createPhotoKeeper({ store, ...owners }: PhotoKeeperOptions) {
  let isOpen = false;
  let savedText = '';
  let restoring: Promise<void> | undefined;

  const save = debounce<void>(() => {
    const photos = store.getView().workItems.flatMap((item) => describePhoto(item) ?? []);
    const unsent: UnsentPhotos = {
      forProfileId: owners.forProfile.id,
      uploaderId: owners.uploader.id,
      photos,
    };
    const text = JSON.stringify(unsent);
    if (!isOpen || text === savedText) return;
    savedText = text;
    savePhotos(unsent).catch((error: unknown) => console.warn('Unable to keep photos', error));
  }, SAVE_PAUSE_MS);

  async function restore() {
    const tempWorks = await restorePhotos(owners);
    if (tempWorks.length > 0) store.dispatch({ type: 'TEMP_WORKS_ADDED', tempWorks });
    store.subscribe(save);
  }

  return {
    open() {
      isOpen = true;
      restoring ??= restore();
    },
    close() {
      isOpen = false;
      savedText = '';
      void removeSavedPhotos();
    },
  };
}

function describePhoto(item: EditableWorkSetItem): UnsentPhoto | null {
  const source = describeSource(item.tempWork._source);
  if (!source) return null;
  const { caption, wardrobeCreditsText, tags, primaryCategory, credits } = getCurrentWork(item);
  return {
    source,
    info: { caption, wardrobeCreditsText, tags, primaryCategory },
    credits: credits
      .filter(({ status, deletedDate }) => status === 'approved' && !deletedDate)
      .map((credit) => ({ ...getEditableCreditInfo(credit), creditedProfile: credit.creditedProfile })),
  };
}

function describeSource(source: WorkSource): UnsentPhoto['source'] | null {
  if (source.type === 'portfolio') return source;
  if (source.type !== 'file') return null;
  const { blob: _content, ...file } = source.file;
  return { type: 'file', file };
}

async function restorePhotos(owners: PhotoOwners): Promise<TempWork[]> {
  try {
    const saved = await getSavedPhotos();
    if (!isRecord(saved)) return [];
    const { forProfileId, uploaderId, photos } = saved as unknown as UnsentPhotos;
    if (forProfileId !== owners.forProfile.id || uploaderId !== owners.uploader.id) return [];
    const restored = await Promise.all(photos.map((photo) => restorePhoto(photo, owners)));
    return restored.filter((tempWork) => tempWork !== null);
  } catch (error) {
    console.warn('Unable to read unsent photos', error);
    return [];
  }
}

/** Null when the phone has the file no more. */
async function restorePhoto(
  { source, info, credits }: UnsentPhoto,
  owners: PhotoOwners,
): Promise<TempWork | null> {
  try {
    const tempWork = await createTempWorkFromSource({
      ...owners,
      source:
        source.type === 'file'
          ? {
              type: 'file',
              file: { ...source.file, blob: await readBlob(source.file.data.uri) } as PickedFile,
            }
          : source,
    });
    const tempCredits = credits.map(({ creditedProfile, ...credit }) =>
      createTempCredit(creditedProfile, credit),
    );
    return { ...tempWork, ...info, credits: tempCredits };
  } catch (error) {
    console.warn('A photo is gone', error);
    return null;
  }
}
