import { PlainAnswer } from '../server/answers';
import type { Call } from '../server/call';
import type { Routes } from '../server/router';
import { escapeHtml } from './escapeHtml';

/** The few pages of the web site that the app opens inside itself. */
export const siteRoutes: Routes = {
  'GET /web': showPage,
  'GET /web/*': showPage,
  'GET /article/*': showPage,
};

/** What an article's name begins with says nothing to its reader. */
const ARTICLE_NUMBER = /^\/article\/\w{10}-?/;

function showPage({ request: { path } }: Call) {
  const isArticle = ARTICLE_NUMBER.test(path);
  const name = path.replace(ARTICLE_NUMBER, '').split('/').at(-1) || (isArticle ? 'help' : 'Pelgra');
  const title = escapeHtml(name.replaceAll('-', ' '));
  const colors = isArticle ? 'color: #111' : 'color: #eee; background: #0d0d0f';
  const page = `<!doctype html><meta charset="utf-8"><meta name="viewport" content="width=device-width"><title>${title}</title>
<body style="font: 17px/1.5 system-ui; margin: 24px; ${colors}"><h1 style="text-transform: capitalize">${title}</h1>
<p>This page stands in for one of the web site’s own.</p><p><a style="color: inherit" href="/web/help">Help</a></p>`;
  return new PlainAnswer(page, 'text/html; charset=utf-8');
}
