import { getMember } from '../profile/profileRights';
import { PlainAnswer, Refusal } from '../server/answers';
import type { Routes } from '../server/router';
import { FONT_FACES } from '../site/createSitePage';
import { escapeHtml } from '../site/escapeHtml';
import { calls } from './calls';
import { isOpen } from './showCall';

const STEPS = ['Select a call for work', 'Upload photos and add credits', 'Get a fast decision'];

/** What web sites show in a frame: magazines a call of theirs, and the app a film of its own. */
export const embedRoutes: Routes = {
  'GET /embed/how-to-get-published': () => {
    const scenes = STEPS.map(
      (step, index) => `<p style="animation-delay: ${index * 3}s">${index + 1}. ${step}</p>`,
    );
    const page = `<!doctype html><meta charset="utf-8"><meta name="viewport" content="width=device-width"><title>How to get published</title>
<style>${FONT_FACES}
body { margin: 0; height: 100vh; background: linear-gradient(120deg, #7b61ff, #00d1ff) }
p { position: absolute; inset: 0; margin: 0; display: grid; place-items: center; padding: 16px; opacity: 0; color: #fff;
font: 600 22px Montserrat, system-ui; text-align: center; animation: scene ${STEPS.length * 3}s infinite }
@keyframes scene { 5%, 30% { opacity: 1 } 36% { opacity: 0 } }</style>${scenes.join('')}`;
    return new PlainAnswer(page, 'text/html; charset=utf-8');
  },
  'GET /:magazine/submissions/:call/embed': (call) => {
    const { id, profile } = getMember(call, 'magazine');
    const found = call.db.get(calls).bySlug(id, call.param('call'));
    if (!found || found.publishedDate === null) throw new Refusal('notFound', 'Category not found');
    const [title, magazine] = [found.title, profile.fullName].map(escapeHtml);
    const page = `<!doctype html><meta charset="utf-8"><meta name="viewport" content="width=device-width"><title>${title}</title><style>${FONT_FACES}</style>
<body style="font: 14px/1.4 Montserrat, system-ui; margin: 0; color: #eee; background: #0d0d0f">
<img alt="" src="/public/${found.heroUuid}_700x300.webp" style="width: 100%; height: 100vh; object-fit: cover; display: block; opacity: 0.7">
<div style="position: absolute; left: 16px; bottom: 12px"><h1 style="font-size: 20px; font-weight: 600; margin: 0">${title}</h1>${magazine} · ${isOpen(call.db, found) ? 'Open for submissions' : 'Closed'}</div>`;
    return new PlainAnswer(page, 'text/html; charset=utf-8');
  },
};
