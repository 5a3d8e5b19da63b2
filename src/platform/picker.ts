import { getDocumentAsync } from 'expo-document-picker';
import { File, FileMode } from 'expo-file-system';
import {
  getPendingResultAsync,
  type ImagePickerOptions,
  launchCameraAsync,
  launchImageLibraryAsync,
  type MediaType,
  requestCameraPermissionsAsync,
} from 'expo-image-picker';

import type { MediaKind, PickedAsset, PickedDocumentAsset } from './picker.types';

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

/** What was taken or picked while the phone ended the app, once. */
export async function takeLostPick(): Promise<PickedAsset[] | null> {
  const result = await getPendingResultAsync();
  return result && 'assets' in result ? result.assets : null;
}

export async function pickFiles(options: {
  readonly types: string[];
  readonly multiple: boolean;
}): Promise<PickedDocumentAsset[] | null> {
  const { assets } = await getDocumentAsync({ type: options.types, multiple: options.multiple });
  return assets;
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
