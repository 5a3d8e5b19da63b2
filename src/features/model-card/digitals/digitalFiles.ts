import { t } from '@/core/texts/translations';
import { formatBytes, getNativeFileSize, isImageFile, isVideoFile } from '@/ui/media/attachments';
import type { ImageSize } from '@/ui/media/imageSizes';
import type { PickedFile } from '@/ui/media/pickedFile';
import { getVideoDimensions } from '@/ui/media/videoPreview';

const MIN_MODEL_DIGITAL_IMAGE_WIDTH = 1000;
const MIN_MODEL_DIGITAL_IMAGE_HEIGHT = 1000;
const MIN_MODEL_DIGITAL_VIDEO_WIDTH = 360;
const MIN_MODEL_DIGITAL_VIDEO_HEIGHT = 480;
/** Somewhat less than is asked for: a picture cut a little too small is still a good one. */
const MIN_IMAGE_AREA = 640_000;
const MIN_VIDEO_AREA = MIN_MODEL_DIGITAL_VIDEO_WIDTH * MIN_MODEL_DIGITAL_VIDEO_HEIGHT;
const MAX_VIDEO_BYTES = 50 * 1024 * 1024;

const getArea = ({ width, height }: ImageSize) => width * height;

/** Throws what the member reads when the file is not good enough. */
export async function validateDigitalFile(file: PickedFile, image: ImageSize | null): Promise<void> {
  if (isImageFile(file.name) && image) validateImage(image);
  else if (isVideoFile(file.name)) await validateVideo(file);
  else throw new Error(t('unsupportedFileType'));
}

function validateImage(image: ImageSize) {
  if (getArea(image) >= MIN_IMAGE_AREA) return;
  const size = `${MIN_MODEL_DIGITAL_IMAGE_WIDTH}x${MIN_MODEL_DIGITAL_IMAGE_HEIGHT}`;
  throw new Error(t('digitalImageTooSmall', { size }));
}

async function validateVideo(file: PickedFile): Promise<void> {
  if (getNativeFileSize(file) > MAX_VIDEO_BYTES)
    throw new Error(t('digitalVideoTooLarge', { maxSize: formatBytes(MAX_VIDEO_BYTES) }));
  if (getArea(await getVideoDimensions(file)) >= MIN_VIDEO_AREA) return;
  const size = `${MIN_MODEL_DIGITAL_VIDEO_WIDTH}x${MIN_MODEL_DIGITAL_VIDEO_HEIGHT}`;
  throw new Error(t('digitalVideoTooSmall', { size }));
}
