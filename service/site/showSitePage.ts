import type { PlainAnswer } from '../server/answers';
import { createSitePage } from './createSitePage';

/** A page of the web app as it looks in the app's frame, which covers its header. */
export function showSitePage(title: string, body: string): PlainAnswer {
  return createSitePage({ title: title.charAt(0).toUpperCase() + title.slice(1), body, isInApp: true });
}
