import { createWorkFilter } from '../feed/visible';
import { getMember } from '../profile/profileRights';
import { PlainAnswer } from '../server/answers';
import type { Call } from '../server/call';
import type { Routes } from '../server/router';
import { works } from '../work/works';
import { escapeHtml } from './escapeHtml';
import { legalPages } from './legalPages';

/** The few pages of the web site that the app opens inside itself. */
export const siteRoutes: Routes = {
  'GET /web': showPage,
  'GET /web/*': showPage,
  'GET /article/*': showPage,
  'GET /:slug/approved-story': showStory,
};

/** What a member shows around once the profile is approved. */
function showStory(call: Call) {
  const member = getMember(call);
  const isShown = createWorkFilter(call.db, null, { excludeSensitiveContent: true });
  const pictures = call.db
    .get(works)
    .creditedTo(member.id)
    .filter(isShown)
    .slice(0, 4)
    .map(({ uuid }) => `<img src="/public/${uuid}_300x450.jpg" alt="">`);
  const page = `<!doctype html><meta charset="utf-8"><meta name="viewport" content="width=device-width"><title>Pelgra</title>
<style>
  body { box-sizing: border-box; height: 100vh; margin: 0; padding: 9vh 9vw; display: flex; flex-direction: column; gap: 4vh;
    font: 5vw/1.3 system-ui; text-align: center; color: #fff; background: linear-gradient(200deg, #0a66ff, #9a55f5 60%, #111); }
  h1 { margin: 0; font-size: 9vw }
  div { flex: 1; min-height: 0; display: grid; grid-template-columns: 1fr 1fr; gap: 2vw }
  img { width: 100%; height: 100%; min-height: 0; object-fit: cover; border-radius: 3vw }
</style>
<h1>${escapeHtml(member.profile.fullName)}</h1><div>${pictures.join('')}</div><p>My work is on Pelgra</p>`;
  return new PlainAnswer(page, 'text/html; charset=utf-8');
}

/** What an article's name begins with says nothing to its reader. */
const ARTICLE_NUMBER = /^\/article\/\w{10}-?/;

function showPage({ request: { path } }: Call) {
  const legalPage = legalPages[path.replace('/article/', '')];
  if (legalPage) return showLegalPage(legalPage);

  const isArticle = ARTICLE_NUMBER.test(path);
  const name = path.replace(ARTICLE_NUMBER, '').split('/').at(-1) || (isArticle ? 'help' : 'Pelgra');
  const title = escapeHtml(name.replaceAll('-', ' '));
  const colors = isArticle ? 'color: #111' : 'color: #eee; background: #0d0d0f';
  const page = `<!doctype html><meta charset="utf-8"><meta name="viewport" content="width=device-width"><title>${title}</title>
<body style="font: 17px/1.5 system-ui; margin: 24px; ${colors}"><h1 style="text-transform: capitalize">${title}</h1>
<p>This page stands in for one of the web site’s own.</p><p><a style="color: inherit" href="/web/help">Help</a></p>`;
  return new PlainAnswer(page, 'text/html; charset=utf-8');
}

function showLegalPage({ title, body }: (typeof legalPages)[string]) {
  const page = `<!doctype html><html lang="en"><meta charset="utf-8"><meta name="viewport" content="width=device-width"><title>${title}</title>
<style>
  body { max-width: 640px; margin: 0 auto; padding: 8px 24px 64px; font: 16px/1.55 system-ui; color: #252b39; overflow-wrap: break-word }
  h1 { margin: 16px 0; font-size: 28px; line-height: 1.2; color: #000 }
  h2 { margin: 36px 0 8px; font-size: 19px; color: #000 }
  p, ul { margin: 0 0 12px } ul { padding-left: 20px } li { margin-bottom: 8px }
  .lead { font-size: 18px } .short { font-weight: 600 } a { color: #0069c9 }
</style>
<h1>${title}</h1>${body}</html>`;
  return new PlainAnswer(page, 'text/html; charset=utf-8');
}
