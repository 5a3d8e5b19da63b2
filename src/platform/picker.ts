import { getDocumentAsync } from 'expo-document-picker';
import { Directory, File, FileMode, Paths } from 'expo-file-system';
import {
  getPendingResultAsync,
  type ImagePickerOptions,
  launchCameraAsync,
  launchImageLibraryAsync,
  type MediaType,
  requestCameraPermissionsAsync,
} from 'expo-image-picker';

import { getImageSize } from './images';
import type { MediaKind, PickedAsset, PickedDocumentAsset } from './picker.types';
import { randomUuid } from './random';

export type { MediaKind, PickedAsset, PickedDocumentAsset };

const MEDIA_TYPES: Record<MediaKind, MediaType[]> = {
  image: ['images'],
  video: ['videos'],
  all: ['images', 'videos'],
};

const PLAIN: ImagePickerOptions = { allowsEditing: false, base64: false, exif: false, quality: 1 };

/** Asks for the camera where the member has not answered before. */
export async function askCamera(): Promise<boolean> {
  const { granted } = await requestCameraPermissionsAsync();
  return granted;
}

/** Takes a photo or a film. Like the other pickers it gives null when the member thinks better of it. */
export async function takeOne(kind: MediaKind): Promise<PickedAsset[] | null> {
  const { assets } = await launchCameraAsync({ ...PLAIN, mediaTypes: MEDIA_TYPES[kind] });
  return assets;
}

export async function pickMedia(options: {
  readonly kind: MediaKind;
  readonly multiple: boolean;
}): Promise<PickedAsset[] | null> {
  const { assets } = await launchImageLibraryAsync({
    ...PLAIN,
    mediaTypes: MEDIA_TYPES[options.kind],
    allowsMultipleSelection: options.multiple,
  });
  return assets;
}

/** What was taken or picked while the phone ended the app, once; `since` is when the member was asked for it. */
export async function takeLostPick(since: number): Promise<PickedAsset[] | null> {
  const result = await getPendingResultAsync();
  return result && 'assets' in result ? result.assets : findTaken(since);
}

/** The picker forgets all with the app's process. What the camera took then still lies where it was told to put it. */
async function findTaken(since: number): Promise<PickedAsset[] | null> {
  const earliest = since - 1000; // some phones only tell whole seconds
  const folder = new Directory(Paths.cache, 'ImagePicker');
  const files = folder.exists ? folder.list().filter((entry) => entry instanceof File) : [];
  const taken = files.find(({ size, modificationTime }) => size > 0 && (modificationTime ?? 0) >= earliest);
  if (!taken) return null;
  const { uri, type } = taken;
  if (type.startsWith('video')) return [{ type: 'video', uri, width: 0, height: 0 }];
  return [{ type: 'image', uri, ...(await getImageSize(uri)) }];
}

export async function pickFiles(options: {
  readonly types: string[];
  readonly multiple: boolean;
}): Promise<PickedDocumentAsset[] | null> {
  const { types: type, multiple } = options;
  const { assets } = await getDocumentAsync({ type, multiple, copyToCacheDirectory: false });
  return assets && Promise.all(assets.map(copyToCache));
}

/** What others lend us, they may take back. The picker's own copying would hold up all that moves on the screen. */
async function copyToCache(asset: PickedDocumentAsset): Promise<PickedDocumentAsset> {
  const [extension = ''] = /\.\w+$/.exec(asset.name) ?? [];
  const copy = new File(Paths.cache, randomUuid() + extension);
  try {
    await new File(asset.uri).copy(copy);
  } catch (failure) {
    return { ...asset, failure };
  }
  return { ...asset, uri: copy.uri };
}

/** A file's content, ready for upload. It stays where it is until then. */
export async function readBlob(uri: string): Promise<Blob> {
  const file = new File(uri);
  if (!file.exists) throw new Error('Unable to read the file');
  const content = {
    uri,
    size: file.size,
    type: file.type || 'application/octet-stream', // requests need one
    slice: (start: number, end: number) => ({ arrayBuffer: async () => readPart(file, start, end) }),
  };
  return content as unknown as Blob;
}

/** A film as a whole would not fit into the app's memory. */
function readPart(file: File, start: number, end: number): ArrayBuffer {
  const handle = file.open(FileMode.ReadOnly);
  try {
    handle.offset = start;
    return handle.readBytes(end - start).buffer;
  } finally {
    handle.close();
  }
}
