import { config } from '@/core/settings/config';
import { stageSettings } from '@/core/settings/stageSettings';
import { isValidProfileSlug } from '@/domain/profile/profileSlug';

const PELGRA_ORIGINS = [
  config.appUrl,
  stageSettings.production.appUrl,
  stageSettings.staging.appUrl,
  'https://pelgra.com',
];

/** What a link into the service names, as far as the app has a card for it. */
type EmbedTarget =
  | { readonly type: 'work' | 'profile'; readonly slug: string }
  | { readonly type: 'callForWork'; readonly orgSlug: string; readonly catSlug: string }
  | { readonly type: 'contact'; readonly subject: string }
  | { readonly type: 'industrySurvey' | 'downloadApp' | 'website' | 'other' };

/** The address that a found text opens. */
export function normalizeUrl(text: string): string {
  const isMail = /^[^/?#]+@/.test(text); // the paths of web pages hold an "@" as well
  if (isMail) return `mailto:${text}`;
  return /https?:/i.test(text) ? text : `http://${text}`;
}

/** "https://www.pelgra.com.example" begins like an address of ours, and is not. */
function isPelgraUrl(address: string): boolean {
  return PELGRA_ORIGINS.some(
    (origin) => address.startsWith(origin) && /^(?:[/?#]|$)/.test(address.slice(origin.length)),
  );
}

/** The path of a page of our own, however the member wrote its address; null for everybody else's. */
export function getOwnPath(address: string): string | null {
  if (!URL.canParse(address)) return null;
  const { protocol, host, pathname, search } = new URL(address);
  const isOwn = /^https?:$/.test(protocol) && withoutWww(host) === withoutWww(new URL(config.appUrl).host);
  return isOwn ? pathname + search : null;
}

const withoutWww = (host: string) => host.replace(/^www\./, '');

export function isPelgraEmbedUrl(address: string): boolean {
  return isPelgraUrl(address) && getEmbedTarget(address) !== null;
}

/** Null for a page that stays a plain link. */
export function getEmbedTarget(address: string): EmbedTarget | null {
  const url = parseUrl(address);
  if (!url) return null;
  const [first = '', second = '', third = '', ...rest] = url.segments;
  const { length } = url.segments;

  if (length === 1 && first === 'photography-industry-survey') return { type: 'industrySurvey' };
  if (first === 'works') return length === 2 && second ? { type: 'work', slug: second } : { type: 'other' };
  if (length === 1 && isValidProfileSlug(first)) return { type: 'profile', slug: first };
  if (second === 'submissions' && rest.length === 0 && third && isValidProfileSlug(first)) {
    return { type: 'callForWork', orgSlug: first, catSlug: third };
  }
  if (first === 'app' || first === 'download-app') return { type: 'downloadApp' };
  if (first === 'website') return { type: 'website' };
  return first === 'contact' ? { type: 'contact', subject: url.subject } : null;
}

function parseUrl(address: string): { segments: string[]; subject: string } | null {
  try {
    const { pathname, searchParams } = new URL(address);
    return {
      segments: pathname.slice(1).split('/').map(decodeURIComponent),
      subject: searchParams.get('subject') ?? '',
    };
  } catch {
    return null; // no address at all, or a broken escape in it
  }
}
