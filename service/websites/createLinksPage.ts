import type { WebsiteTemplate } from '@/domain/websites/websiteTemplateSettings';

import type { Call } from '../server/call';
import { escapeHtml } from '../site/escapeHtml';
import { createBranding, createColors, createPage, createPortrait, type PublicPage } from './createPage';
import { getShownWorks } from './websiteWorks';

const STYLE = `
body { min-height: 100vh; padding: 44px 22px 24px; text-align: center }
main { max-width: 430px; margin: 0 auto }
.portrait { width: 104px; height: 104px; margin: 0 auto 16px; border-radius: 52px; overflow: hidden; background: #8883 }
h1 { font-size: 24px; line-height: 1.15 } .trade { margin-top: 5px; font-size: 15px; opacity: 0.6 }
ul { list-style: none; display: grid; gap: 12px; margin: 28px 0 }
li a { display: flex; align-items: center; justify-content: center; gap: 10px; min-height: 58px; padding: 10px 18px; border: 1px solid #8888; border-radius: 14px; font-weight: 500 }
li small { display: block; font-size: 13px; font-weight: 400; opacity: 0.6 }
.works { display: grid; grid-template-columns: repeat(3, 1fr); gap: 6px; margin-bottom: 28px } .works img { aspect-ratio: 4 / 5; border-radius: 4px }
.brand { font-size: 13px; opacity: 0.6 }`;

const TOUCHES: Readonly<Record<WebsiteTemplate, string>> = {
  minimalist: 'h1 { font-size: 20px; font-weight: 500 } li a { border-radius: 3px; font-weight: 400 }',
  bold: `h1 { font-size: 46px; font-weight: 900; line-height: 0.88; letter-spacing: -0.05em; text-transform: uppercase }
.trade { margin-top: 10px; font-weight: 600; opacity: 1 } li a { border: 3px solid; border-radius: 0; font-weight: 800; font-size: 18px } .works img { border-radius: 0 }`,
  elegant: `body { font-family: 'Playfair Display', Georgia, 'Noto Serif', 'DejaVu Serif', serif }
h1 { font-size: 32px; font-weight: 400 } .trade { font-style: italic } li a { border-radius: 29px; font-weight: 400 }`,
  legacy: '',
};

/** A member's page of links, for whoever has room for one address only. */
export function createLinksPage(call: Call, page: PublicPage): string {
  const { member, look, links } = page;
  const { fullName, defaultSpecialtyName, cityName } = member.profile;
  const trade = [defaultSpecialtyName, cityName].filter((text) => !!text).join(' · ');
  const works = getShownWorks(call, page).slice(0, 6);
  const rows = links
    .filter(({ enabled }) => enabled)
    .map(({ title, url, description, emoji }) => {
      const icon = emoji ? `<span>${escapeHtml(emoji)}</span>` : '';
      const more = description ? `<small>${escapeHtml(description)}</small>` : '';
      return `<li><a href="${escapeHtml(url)}">${icon}<span>${escapeHtml(title)}${more}</span></a></li>`;
    });
  const pictures = works.map(
    ({ uuid, extension }) => `<img alt="" src="/original/${uuid}_500x700q75_${extension}.webp">`,
  );
  const body = `<main><div class="portrait">${createPortrait(member)}</div>
<h1>${escapeHtml(fullName)}</h1><p class="trade">${escapeHtml(trade)}</p>
<ul>${rows.join('')}</ul><div class="works">${pictures.join('')}</div>${createBranding(page)}</main>`;
  return createPage({ title: fullName, style: createColors(page) + STYLE + TOUCHES[look.template], body });
}
