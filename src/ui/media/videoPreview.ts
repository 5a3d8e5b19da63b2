import { getVideoThumbnail } from '@/platform/video';

import type { ImageSize } from './imageSizes';
import type { PickedFile } from './pickedFile';

const THUMBNAIL_QUALITY = 0.1;
/** Players stop a little before the end of some films. */
const END_MARGIN = 1;

interface PreviewPosition {
  readonly position: number;
  readonly duration: number | null;
  readonly finished: boolean;
  readonly timeSeconds: number;
  readonly previewDuration: number | undefined;
}

/** Where a preview of limited length has to go on from, in seconds; null while it may run. */
export function getPreviewRestart(preview: PreviewPosition): number | null {
  const { position, duration, finished, timeSeconds, previewDuration } = preview;
  if (!previewDuration) return null;
  const nearEnd = duration !== null && position >= duration - END_MARGIN;
  return finished || nearEnd || position >= timeSeconds + previewDuration ? timeSeconds : null;
}

export async function getVideoDimensions(file: PickedFile): Promise<ImageSize> {
  if (file.type !== 'imagePicker') throw new Error('Unexpected file type for video');
  const { width, height } = await getVideoThumbnail(file.data.uri, THUMBNAIL_QUALITY);
  return { width, height };
}
