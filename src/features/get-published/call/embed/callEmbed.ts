import { apiPath } from '@/core/api/apiPath';
import { config } from '@/core/settings/config';

interface EmbedSize {
  readonly width: number;
  readonly height: number;
}

/** The page that shows a call on other sites. Both slugs are encoded: nothing in them can end an attribute. */
export function getCallEmbedAddress(orgSlug: string, catSlug: string): string {
  return config.appUrl + apiPath`/${orgSlug}/submissions/${catSlug}/embed`;
}

export function getCallEmbedCode(address: string, { width, height }: EmbedSize): string {
  return `<iframe width=${width} height=${height} src="${address}" frameBorder="0"></iframe>`;
}

/** The frame is twice as wide as it is high, whichever of the two the member typed. */
export function getEmbedSizeFromWidth(text: string): EmbedSize {
  const width = readPixels(text);
  return { width, height: Math.floor(width / 2) };
}

export function getEmbedSizeFromHeight(text: string): EmbedSize {
  const height = readPixels(text);
  return { width: height * 2, height };
}

/** "751px" is 751, and no number is 0. */
const readPixels = (text: string) => Number.parseInt(text, 10) || 0;
