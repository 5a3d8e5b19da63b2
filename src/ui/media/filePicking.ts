import { InvariantError, normalizeError } from '@/core/errors';
import { getImageSize } from '@/platform/images';
import { type PickedAsset, type PickedDocumentAsset, readBlob } from '@/platform/picker';

import type { PickedFile } from './pickedFile';

type MediaKind = 'image' | 'video' | 'all';

interface PickRules {
  readonly kind: MediaKind;
  readonly acceptAll: boolean;
}

/** What a text such as ".jpg,image/png" asks the library for. */
export function getMediaKind(accept: string | undefined): MediaKind {
  const images = accept?.includes('image') ?? false;
  const videos = accept?.includes('video') ?? false;
  if (images === videos) return 'all';
  return images ? 'image' : 'video';
}

/** The phone's file picker knows no extensions. */
export function getAcceptedMimeTypes(accept = ''): string[] {
  const types = accept.split(',').map((type) => type.trim());
  const mimeTypes = types.filter((type) => type.includes('/'));
  return mimeTypes.length > 0 ? mimeTypes : ['*/*'];
}

function assertKind(type: string, { kind, acceptAll }: PickRules) {
  if (!acceptAll && kind !== 'all' && !type.includes(kind)) {
    throw new InvariantError(`result must be ${kind === 'image' ? 'an image' : 'a video'} type`);
  }
}

export interface Picked {
  readonly files: PickedFile[];
  /** Why some of them are missing. */
  readonly failure: Error | null;
}

/** Photos and films from the camera or the library; null when the member thought better of it. */
export async function toPickedMedia(
  assets: readonly PickedAsset[] | null,
  rules: PickRules,
): Promise<Picked | null> {
  if (!assets) return null;
  for (const { type } of assets) assertKind(type ?? '', rules);
  return readEach(assets, async ({ type, uri, width, height }) => {
    if (type !== 'image' && type !== 'video') {
      throw new InvariantError('result must be an image or video type');
    }
    const name = uri.slice(uri.lastIndexOf('/') + 1);
    return { type: 'imagePicker', name, data: { type, width, height, uri }, blob: await readBlob(uri) };
  });
}

/** Any files; pictures and films among them are told apart by their MIME type. */
export async function toPickedDocument(
  assets: readonly PickedDocumentAsset[] | null,
  rules: PickRules,
): Promise<Picked | null> {
  if (!assets) return null;
  for (const { mimeType } of assets) if (mimeType) assertKind(mimeType, rules);
  return readEach(assets, async ({ name, uri, mimeType, failure }) => {
    if (failure) throw failure;
    if (!mimeType) throw new InvariantError('file missing mime type');
    const blob = await readBlob(uri);
    // A picture that the phone can't read, such as a TIFF, goes along as a plain file.
    const size = mimeType.includes('image') ? await getImageSize(uri).catch(() => null) : null;
    if (size) {
      const { width, height } = size;
      return { type: 'imagePicker', name, data: { type: 'image', width, height, uri }, blob };
    }
    if (mimeType.includes('video')) {
      return { type: 'imagePicker', name, data: { type: 'video', width: 0, height: 0, uri }, blob };
    }
    return { type: 'documentPicker', name, data: { type: mimeType, uri }, blob };
  });
}

/** One file that can't be read takes nothing from the others. */
async function readEach<TAsset>(
  assets: readonly TAsset[],
  read: (asset: TAsset) => Promise<PickedFile>,
): Promise<Picked> {
  const results = await Promise.all(assets.map((asset) => read(asset).catch(normalizeError)));
  return {
    files: results.flatMap((result) => (result instanceof Error ? [] : result)),
    failure: results.find((result) => result instanceof Error) ?? null,
  };
}
