import { TEMPLATE_PALETTE } from '@/domain/websites/websiteTemplateSettings';
import type { WebsiteLink } from '@/features/websites/websiteSettings';

import type { Member } from '../profile/members';
import { escapeHtml } from '../site/escapeHtml';
import type { WebsiteLook } from './websites';

/** What a public page is made of. */
export interface PublicPage {
  readonly member: Member;
  readonly look: WebsiteLook;
  readonly links: readonly WebsiteLink[];
  readonly asksForPhotos: boolean;
  readonly standsStill: boolean;
}

const BASE = `
* { box-sizing: border-box; margin: 0; padding: 0 }
html { scroll-behavior: smooth; -webkit-text-size-adjust: 100% }
body { font: 16px/1.55 'Helvetica Neue', Inter, Roboto, Arial, sans-serif; -webkit-font-smoothing: antialiased }
img { display: block; width: 100%; height: 100%; object-fit: cover }
a, button { color: inherit; text-decoration: none; font: inherit }`;

/** The app says where to go; the page changes without going white, and hears the next word too. */
const SCRIPT = `
addEventListener('message', async ({ data }) => {
  if (!data || data.command !== 'navigate') return;
  const wanted = (window.wanted = data.url);
  const text = await (await fetch(wanted)).text();
  if (wanted !== window.wanted) return;
  const next = new DOMParser().parseFromString(text, 'text/html');
  document.querySelector('style').textContent = next.querySelector('style').textContent;
  document.body.replaceWith(next.body);
});
addEventListener('click', ({ target }) => {
  if (!target.closest('[data-command]')) return;
  const { command } = target.closest('[data-command]').dataset;
  const message = JSON.stringify({ command });
  if (window.ReactNativeWebView) window.ReactNativeWebView.postMessage(message);
  else parent.postMessage(message, '*');
});`;

interface PageParts {
  readonly title: string;
  readonly style: string;
  readonly body: string;
}

export const createPage = ({ title, style, body }: PageParts) => `<!doctype html><html lang="en"><head>
<meta charset="utf-8"><meta name="viewport" content="width=device-width, initial-scale=1"><title>${escapeHtml(title)}</title>
<style>${BASE}${style}</style><script>${SCRIPT}</script></head><body>${body}</body></html>`;

/** The ground that the template gives, with a readable ink on it. */
export function createColors({ look, standsStill }: PublicPage): string {
  const ink = look.color1 === TEMPLATE_PALETTE.black ? '#fff' : '#0b0b0c';
  return `body { background: ${look.color1}; color: ${ink}; ${standsStill ? 'overflow: hidden; height: 100vh' : ''} }`;
}

export const createPortrait = ({ profile }: Member) => {
  const name = profile.headshotUuid ?? profile.logoUuid;
  return name ? `<img alt="" src="/public/${name}_500x500.jpg">` : '';
};

export const createBranding = ({ look }: PublicPage) =>
  look.showPelgraBranding ? '<a class="brand" href="https://www.pelgra.com">Made with <b>Pelgra</b></a>' : '';
