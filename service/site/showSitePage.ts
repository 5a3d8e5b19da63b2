import { PlainAnswer } from '../server/answers';
import { escapeHtml } from './escapeHtml';

const STYLE = `
  body { margin: 0; font: 16px/1.5 system-ui; color: #eee; background: #000 }
  header { height: 50px } main { padding: 12px 16px 48px }
  h1 { margin: 0 0 12px; font-size: 22px; text-transform: capitalize }
  nav { display: flex; flex-wrap: wrap; gap: 8px; margin-bottom: 24px }
  nav a { padding: 9px 14px; border-radius: 22px; background: #252b39 }
  section a { display: flex; align-items: baseline; justify-content: space-between; gap: 12px; padding: 12px 0; border-top: 1px solid #252b39 }
  a { color: inherit; text-decoration: none } small { color: #9da4b6 }`;

/** A page of the web app as it looks in the app's frame, which covers its header. */
export function showSitePage(title: string, content: string): PlainAnswer {
  const name = escapeHtml(title);
  const page = `<!doctype html><html lang="en"><meta charset="utf-8"><meta name="viewport" content="width=device-width">
<title>${name}</title><style>${STYLE}</style><header></header><main><h1>${name}</h1>${content}</main>
<script>addEventListener('click', (event) => {
  const link = event.target.closest('a');
  if (parent === window || !link) return;
  event.preventDefault(); // a frame can’t be watched: the app is told where it would go
  parent.postMessage({ opens: link.href }, '*');
});</script></html>`;
  return new PlainAnswer(page, 'text/html; charset=utf-8');
}
