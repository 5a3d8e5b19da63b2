import { useEffect, useState } from 'react';

import { getImageSize } from '@/platform/images';

import { hasWebpSupport, type ImageSize } from './imageSizes';
import { replaceWebpExtension } from './imageUrls';

interface ImageDimensions extends ImageSize {
  readonly failed: boolean;
}

const UNKNOWN: ImageDimensions = { width: 0, height: 0, failed: false };

/** The natural size of a network picture; 0 x 0 until it is known. */
export function useImageDimensions({
  imageUrl,
  complaint = 'Error getting image size: ',
}: {
  readonly imageUrl: string | null | undefined;
  /** What the console says before the address of a picture without a size. */
  readonly complaint?: string;
}): ImageDimensions {
  const [dimensions, setDimensions] = useState(UNKNOWN);

  useEffect(() => {
    if (!imageUrl) return undefined;
    let current = true;
    fetchImageSize(imageUrl).then(
      ({ width, height }) => current && setDimensions({ width, height, failed: false }),
      (error) => {
        if (!current) return;
        console.log(`${complaint}${imageUrl}`, error);
        setDimensions((last) => ({ ...last, failed: true }));
      },
    );
    return () => {
      current = false;
    };
  }, [imageUrl, complaint]);

  return dimensions;
}

async function fetchImageSize(imageUrl: string): Promise<ImageSize> {
  const webp = await hasWebpSupport().catch(() => null);
  return getImageSize(webp ? imageUrl : replaceWebpExtension(imageUrl));
}
