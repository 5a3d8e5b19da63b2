import { getMember } from '../profile/profileRights';
import { PlainAnswer, Refusal } from '../server/answers';
import type { Routes } from '../server/router';
import { escapeHtml } from '../site/escapeHtml';
import { calls } from './calls';
import { isOpen } from './showCall';

/** What magazines put on their own web sites. */
export const embedRoutes: Routes = {
  'GET /:magazine/submissions/:call/embed': (call) => {
    const { id, profile } = getMember(call, 'magazine');
    const found = call.db.get(calls).bySlug(id, call.param('call'));
    if (!found || found.publishedDate === null) throw new Refusal('notFound', 'Category not found');
    const [title, magazine] = [found.title, profile.fullName].map(escapeHtml);
    const page = `<!doctype html><meta charset="utf-8"><meta name="viewport" content="width=device-width"><title>${title}</title>
<body style="font: 16px/1.4 system-ui; margin: 0; color: #eee; background: #0d0d0f">
<img alt="" src="/public/${found.heroUuid}_700x300.webp" style="width: 100%; display: block">
<h1 style="font-size: 20px; margin: 16px">${title}</h1><p style="margin: 16px">${magazine} · ${isOpen(found) ? 'Open for submissions' : 'Closed'}</p>`;
    return new PlainAnswer(page, 'text/html; charset=utf-8');
  },
};
