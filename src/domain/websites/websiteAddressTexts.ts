/** The address with which a page also rebuilds itself. */
export function getRevalidatingUrl(websiteUrl: string): string {
  const url = new URL(websiteUrl);
  url.searchParams.set('revalidate', '1');
  return url.href;
}

/** An address as people say it. */
export function getShortUrl(websiteUrl: string): string {
  return websiteUrl
    .replace(/^https:\/\//, '')
    .replace(/^www\./, '')
    .replace(/\/$/, '');
}
