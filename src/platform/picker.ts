import { getDocumentAsync } from 'expo-document-picker';
import {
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

export async function pickFiles(options: {
  readonly types: string[];
  readonly multiple: boolean;
}): Promise<PickedDocumentAsset[] | null> {
  const { assets } = await getDocumentAsync({ type: options.types, multiple: options.multiple });
  return assets;
}

/** A file's content, ready for upload. `fetch` can't read it: its blobs are unknown to upload requests. */
export function readBlob(uri: string): Promise<Blob> {
  return new Promise((resolve, reject) => {
    const request = new XMLHttpRequest();
    request.responseType = 'blob';
    request.addEventListener('load', () => resolve(request.response as Blob));
    request.addEventListener('error', () => reject(new Error('Unable to read the file')));
    request.open('GET', uri);
    request.send();
  });
}
