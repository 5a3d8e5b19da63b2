import { isRecord } from '@/core/errors';
import { dropUnsent, getUnsent, keepUnsent } from '@/core/storage/unsent';
import type { Profile } from '@/domain/profile/profile';
import type { Credit, Work } from '@/domain/works/work';
import { getEditableCreditInfo } from '@/domain/works/workCredits';
import { onAppState } from '@/platform/appState';
import { readBlob } from '@/platform/picker';
import type { PickedFile } from '@/ui/media/pickedFile';

import type { WorkSetStore } from './createWorkSetStore';
import { debounce } from './debounce';
import { createTempCredit, createTempWorkFromSource } from './tempWork';
import { getCurrentWork } from './workItems';
import type { EditableWorkSetItem, TempWork, WorkSource } from './workSet';

const SAVE_PAUSE_MS = 500;

/** By place: the set whose photos are stored there. They are no other's, as long as it lives. */
const holders = new Map<string, object>();

/** So many sets may be open, one above the other. */
const MOST_SETS = 10;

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
  /** Names these photos among what is unsent. */
  readonly thing: string;
  /** The service has each photo as soon as it is synced: only the others are kept, and for the member's next visit too. */
  readonly outlastsVisit: boolean;
}

/**
 * The phone ends apps that it needs memory for, most of all while the camera is open. This keeps a set's photos until the
 * member is done with them, and puts back those that an ended app left. What the service got of them is found by its
 * file.
 */
export function createPhotoKeeper({ store, thing, outlastsVisit, ...owners }: PhotoKeeperOptions) {
  /** Each set that is open has one of its own; a submission has one for all visits. */
  const places = outlastsVisit
    ? [thing]
    : Array.from({ length: MOST_SETS }, (_set, above) => (above > 0 ? `${thing}/${above}` : thing));
  let place: string | null = null;
  let isOpen = false;
  /** What of this set is stored. Null where that came from an earlier run of the app. */
  let savedText: string | null = '';
  let restoring: Promise<void> | undefined;
  let isRestored = false;
  let endAppState: (() => void) | undefined;

  function save() {
    if (!isOpen || !isRestored) return;
    const items = store.getView().workItems.filter((item) => !outlastsVisit || isUnfinished(item));
    const photos = items.flatMap((item) => describePhoto(item) ?? []);
    const unsent: UnsentPhotos = {
      forProfileId: owners.forProfile.id,
      uploaderId: owners.uploader.id,
      photos,
    };
    const text = photos.length > 0 ? JSON.stringify(unsent) : '';
    if (text === savedText) return;
    savedText = text;
    if (text) hold(unsent);
    else drop();
  }

  const isFree = (one: string) => !holders.has(one);

  function hold(unsent: UnsentPhotos) {
    place ??= places.find((one) => isFree(one) && getUnsent(one) === null) ?? places.find(isFree) ?? thing;
    holders.set(place, store);
    keepUnsent(place, unsent);
  }

  function drop() {
    letGo();
    if (place) dropUnsent(place);
    place = null;
  }

  function letGo() {
    if (place && holders.get(place) === store) holders.delete(place);
  }

  async function restore() {
    place = places.find((one) => isFree(one) && getPhotosLeft(one, owners)) ?? null;
    const photos = place === null ? null : getPhotosLeft(place, owners);
    if (place) {
      holders.set(place, store);
      savedText = null;
    }
    const tempWorks = photos && (await restorePhotos(photos, owners));
    isRestored = true;
    if (tempWorks?.length && isOpen) store.dispatch({ type: 'TEMP_WORKS_ADDED', tempWorks });
    store.subscribe(debounce<void>(save, SAVE_PAUSE_MS));
  }

  function forget() {
    isOpen = false;
    if (savedText !== '') drop();
    savedText = '';
  }

  return {
    open() {
      isOpen = true;
      restoring ??= restore();
      // An app in the background may be ended at any moment.
      endAppState = onAppState((state) => {
        if (state !== 'active') save();
      });
    },
    /** The member leaves. */
    close() {
      endAppState?.();
      if (!outlastsVisit) forget();
      save();
      letGo();
      isOpen = false;
    },
    forget,
  };
}

const isUnfinished = (item: EditableWorkSetItem) =>
  item.status === 'failed' ? item.error.errorCode !== 'alreadyAdded' : item.status !== 'synced';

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

/** Null when these owners left none. */
function getPhotosLeft(thing: string, { forProfile, uploader }: PhotoOwners): readonly UnsentPhoto[] | null {
  const saved = getUnsent(thing);
  if (!isRecord(saved)) return null;
  const { forProfileId, uploaderId, photos } = saved as unknown as UnsentPhotos;
  return forProfileId === forProfile.id && uploaderId === uploader.id ? photos : null;
}

async function restorePhotos(photos: readonly UnsentPhoto[], owners: PhotoOwners): Promise<TempWork[]> {
  try {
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
    return { ...tempWork, ...info, credits: tempCredits, _isRestored: true };
  } catch (error) {
    console.warn('A photo is gone', error);
    return null;
  }
}
