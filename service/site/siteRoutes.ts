/*
 * Serves HTML for help, articles and other web site addresses, and a picture story for one member.
 * An article's text is found by the number in its address, and a path without a text gets a short
 * notice titled after its last words. The story writes its whole document itself, while the other
 * pages go through createSitePage.
 */
import { createWorkFilter } from '../feed/visible';
import { getMember } from '../profile/profileRights';
import { PlainAnswer } from '../server/answers';
import type { Call } from '../server/call';
import type { Routes } from '../server/router';
import { works } from '../work/works';
import { createSitePage, FONT_FACES } from './createSitePage';
import { escapeHtml } from './escapeHtml';
import { helpArticles } from './helpArticles';
import { legalPages } from './legalPages';

/** The few pages of the web site that the app opens inside itself. */
export const siteRoutes: Routes = {
  'GET /web': showPage,
  'GET /web/help': showHelp,
  'GET /web/*': showPage,
  'GET /article/*': showPage,
  'GET /:slug/approved-story': showStory,
};

/** What a member shows around once the profile is approved. */
function showStory(call: Call) {
  const member = getMember(call);
  const isShown = createWorkFilter(call.db, null, { excludeSensitiveContent: true });
  // Filtering comes before the cut to four, so a hidden work doesn't use up a place in the
  // two-column grid.
  const pictures = call.db
    .get(works)
    .creditedTo(member.id)
    .filter(isShown)
    .slice(0, 4)
    .map(({ uuid }) => `<img src="/public/${uuid}_300x450.jpg" alt="">`);
  // The name is the member's own text, so it is escaped before it goes into the markup. Without
  // pictures the empty div still stretches and keeps the last line at the bottom.
  const page = `<!doctype html><meta charset="utf-8"><meta name="viewport" content="width=device-width"><title>Pelgra</title>
<style>${FONT_FACES}
  body { box-sizing: border-box; height: 100vh; margin: 0; padding: 9vh 9vw; display: flex; flex-direction: column; gap: 4vh;
    font: 500 5vw/1.3 Montserrat, system-ui; text-align: center; color: #fff; background: linear-gradient(200deg, #0a66ff, #9a55f5 60%, #111); }
  h1 { margin: 0; font-size: 9vw; font-weight: 600; line-height: 1.15 } p { margin: 0 }
  div { flex: 1; min-height: 0; display: grid; grid-template-columns: 1fr 1fr; gap: 2vw }
  img { width: 100%; height: 100%; min-height: 0; object-fit: cover; border-radius: 3vw }
</style>
<h1>${escapeHtml(member.profile.fullName)}</h1><div>${pictures.join('')}</div><p>My work is on Pelgra</p>`;
  return new PlainAnswer(page, 'text/html; charset=utf-8');
}

/** All articles, for who looks for one. */
function showHelp() {
  // The number alone is enough for a link, since ARTICLE treats the words as optional.
  const links = Object.entries(helpArticles).map(
    ([number, { title }]) => `<a href="/article/${number}">${escapeHtml(title)}</a>`,
  );
  return createSitePage({ title: 'Help', body: `<section>${links.join('')}</section>` });
}

/** What an article's name begins with; the words after it are for people. */
const ARTICLE = /^\/article\/(\w{10})?-?([^/]*)/;

function showPage({ request: { path } }: Call) {
  // Outside /article/ there is no match, so both parts fall back to an empty string.
  // "/article/5yz8m3b8q5-privacy" gives "5yz8m3b8q5" and "privacy".
  const [, number = '', words = ''] = ARTICLE.exec(path) ?? [];
  const text = legalPages[number] ?? helpArticles[number];
  if (text) return createSitePage(text);

  const isArticle = path.startsWith('/article/');
  // "/web/my-jobs" becomes "my jobs". An article address without words, or a path ending in a
  // slash, becomes "help", so the name has a first letter to capitalize below.
  const name = (isArticle ? words : path.split('/').at(-1)!).replaceAll('-', ' ') || 'help';
  const body = isArticle
    ? '<p>We are still writing this article.</p><p><a href="/contact">Ask us</a>, and a person answers.</p>'
    : '<p>This page is open on the web site.</p><nav><a href="/web/help">Help</a></nav>';
  return createSitePage({ title: name[0]!.toUpperCase() + name.slice(1), body });
}
