import { config } from '@/core/settings/config';

/** Where a public page is really had from, which only in development is another place. */
export function getServedAddress(url: string): string {
  return url.replace('https://', config.publicPagesRoot);
}
