import {
  getProfileModelDigitalVideoUrl,
  isDigitalVideoShotType,
  sortProfileModelDigitals,
} from '@/domain/measurements/modelDigitals';
import type { ProfileModelDigital } from '@/domain/profile/profile';
import { getAttachmentImageUrl, WORK_IMAGE_SIZES } from '@/ui/media/imageUrls';

/** One digital of the viewer and where its picture or film comes from. */
export interface DigitalPage {
  readonly digital: ProfileModelDigital;
  readonly kind: 'video' | 'image';
  readonly sourceUrl: string;
  /** A smaller picture, which the member saw on the tile that they pressed. */
  readonly previewUrl?: string;
}

const IMAGE_SIZE = 1200;
const PREVIEW = WORK_IMAGE_SIZES.verySmall;

/** A model's digitals as pages, in the order of a model card; of two for one shot, the later one counts. */
export function getDigitalPages(
  digitals: readonly ProfileModelDigital[],
  forProfileSlug: string,
): DigitalPage[] {
  const byShotType = new Map(digitals.map((digital) => [digital.shotType, digital]));
  return sortProfileModelDigitals([...byShotType.values()]).flatMap((digital): DigitalPage[] => {
    const { shotType, attachment } = digital;
    if (isDigitalVideoShotType(shotType)) {
      return [
        { digital, kind: 'video', sourceUrl: getProfileModelDigitalVideoUrl(forProfileSlug, shotType) },
      ];
    }
    if (!attachment) return [];
    const { uuid, extension } = attachment;
    const sourceUrl = getAttachmentImageUrl(uuid, IMAGE_SIZE, IMAGE_SIZE, extension);
    const previewUrl = getAttachmentImageUrl(uuid, PREVIEW.width, PREVIEW.height, extension);
    return [{ digital, kind: 'image', sourceUrl, previewUrl }];
  });
}
