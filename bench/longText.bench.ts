/*
 * Stores a comment of 3,000 characters without a space under a public work and measures the
 * longest task while the comments open. The comment is in the service before the app starts, so it
 * arrives like any other.
 */
import { openApp, startService } from '../e2e/app';
import { comments } from '../service/work/comments';
import { works } from '../service/work/works';
import { members } from '../service/profile/members';
import { note } from './figures';
import { findLongestTask } from './traceTasks';

const BODY = 'word.word-'.repeat(300);

test('a long text without a space is drawn like any other', async () => {
  const { db, ...service } = await startService();
  const work = db.get(works).all.find(({ isPrivate }) => !isPrivate)!;
  db.get(comments).add(work, db.get(members).bySlug('odetteverhaeghen')!, BODY, null);
  const app = await openApp({ ...service, db }, `/works/${work.slug}`);
  await app.see('Add comment...');
  // Lets the work's own screen settle, so that the trace holds little but the comments.
  await app.page.waitForTimeout(3000);

  const longest = await findLongestTask(app, async () => {
    await app.press(/comments?$/i);
    await app.see(BODY);
  });
  note('longest task for a text of 3,000 characters without a space', longest, 50, 'ms');
});
