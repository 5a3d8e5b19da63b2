import { getImageSize } from './images';
import type { MediaKind, PickedAsset, PickedDocumentAsset } from './picker.types';
import { getVideoThumbnail } from './video';

export type { MediaKind, PickedAsset, PickedDocumentAsset };

const ACCEPTED: Record<MediaKind, string> = { image: 'image/*', video: 'video/*', all: 'image/*,video/*' };

export async function askCamera(): Promise<boolean> {
  return true;
}

/** Browsers on phones open the camera, others the file chooser. */
export async function takeOne(kind: MediaKind): Promise<PickedAsset[] | null> {
  return toAssets(await chooseFiles({ accept: ACCEPTED[kind], multiple: false, capture: true }));
}

export async function pickMedia(options: {
  readonly kind: MediaKind;
  readonly multiple: boolean;
}): Promise<PickedAsset[] | null> {
  return toAssets(await chooseFiles({ accept: ACCEPTED[options.kind], multiple: options.multiple }));
}

/** A browser ends no page for that. */
export async function takeLostPick(_since: number): Promise<PickedAsset[] | null> {
  return null;
}

export async function pickFiles(options: {
  readonly types: string[];
  readonly multiple: boolean;
}): Promise<PickedDocumentAsset[] | null> {
  const files = await chooseFiles({ accept: options.types.join(','), multiple: options.multiple });
  return (
    files && files.map((file) => ({ name: file.name, uri: toUri(file), mimeType: file.type || undefined }))
  );
}

export async function readBlob(uri: string): Promise<Blob> {
  return (await fetch(uri)).blob();
}

interface ChooserOptions {
  readonly accept: string;
  readonly multiple: boolean;
  readonly capture?: boolean;
}

function chooseFiles({ accept, multiple, capture }: ChooserOptions): Promise<File[] | null> {
  const input = document.createElement('input');
  Object.assign(input, { type: 'file', accept, multiple });
  if (capture) input.capture = 'environment';
  return new Promise((resolve) => {
    input.addEventListener('change', () => resolve(Array.from(input.files ?? [])));
    input.addEventListener('cancel', () => resolve(null));
    input.click();
  });
}

/** Ends like an address on the phone, in "/" and the file's name. */
function toUri(file: File): string {
  return `${URL.createObjectURL(file)}#/${file.name}`;
}

async function toAssets(files: File[] | null): Promise<PickedAsset[] | null> {
  return files && Promise.all(files.map(toAsset));
}

async function toAsset(file: File): Promise<PickedAsset> {
  const uri = toUri(file);
  const type = file.type.split('/')[0];
  if (type === 'image') {
    const size = await getImageSize(uri).catch(() => ({ width: 0, height: 0 })); // the service looks closer
    return { type, uri, ...size };
  }
  if (type === 'video') return { type, uri, ...(await getVideoThumbnail(uri, 1)) };
  return { type, uri, width: 0, height: 0 };
}
