import { preloadImageUrl } from '@/ui/media/imageSizes';
import { getHeroImageInfo } from '@/ui/media/imageUrls';

/** A new cover is cut to size when somebody first asks for it: not the first visitor. */
export function warmHero(heroUuid: string | null) {
  if (!heroUuid) return;
  const { url } = getHeroImageInfo(heroUuid, { size: 'share', fixUploadUrl: false });
  preloadImageUrl(url).catch((error: unknown) => console.log('Hero preload failed', error));
}
