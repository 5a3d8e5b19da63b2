/*
 * Follows a member through a conversation of 5,000 messages: opening it at its end, scrolling up
 * to the oldest page, and sending three new messages. It notes times, the longest task, how far
 * the text jumps while older pages load, and how many messages are drawn again. The history is put
 * into the service before the app opens, and watchDrawings fills window.redrawn from the start of
 * the page.
 */
import { expect } from 'vitest';

import { type App, openApp, startService } from '../e2e/app';
import { conversations } from '../service/messages/conversations';
import { members } from '../service/profile/members';
import { median, note } from './figures';
import { timeOpening } from './timeOpening';
import { tracePage } from './tracePage';
import { countRedraws, watchDrawings } from './watchDrawings';

const MEMBER = 'mirelapetrosian';
const OTHER = 'priyankadevasthali';
const MESSAGES = 5000;
const PAGE = 100;

test('two members who have written to each other for years', async () => {
  const service = await startService({ member: MEMBER });
  const known = service.db.get(members);
  const talks = service.db.get(conversations);
  const talk = talks.between(known.bySlug(MEMBER)!, known.bySlug(OTHER)!);
  // Only the difference is added: with 12 messages already there, 4,988 more are asked for.
  talks.addHistory(talk, MESSAGES - talk.messages.length);
  const shown = talk.messages.at(-2)!.body; // the list of conversations has the last

  const app = await openApp(service, '/inbox?tab=messages', { prepare: watchDrawings });
  const row = app.find(/^Priyanka Devasthali/);
  await row.waitFor();
  await app.page.waitForTimeout(3000); // the screen comes to rest
  const sign = { selector: '[role=button]', text: shown };
  note('a conversation, at its end', await timeOpening(app, () => row.tap(), sign), 500, 'ms');
  await app.page.waitForTimeout(2000);

  // Starts at one for the page that came with the opening; the older ones are told by beforeId in
  // their address.
  let pages = 1;
  app.page.on('response', (response) => {
    if (response.url().includes('beforeId=')) pages += 1;
  });
  // Rushes up unmeasured until at least 47 of the 50 pages are there. The last ones are left for
  // the trace.
  while (pages < MESSAGES / PAGE - 3) await scrollUp(app, 10_000);
  let longestJump = 0;
  const { longestTask } = await tracePage(app, async () => {
    while (pages < MESSAGES / PAGE) longestJump = Math.max(longestJump, await scrollUp(app, 400));
  });
  note('longest jump while older messages load', longestJump, 5, 'px'); // a browser counts rows in whole pixels
  note('longest task on the way up', longestTask, 50, 'ms');

  const times: number[] = [];
  const redraws: number[] = [];
  for (const text of ['Thank you!', 'And the coat?', 'Thursday, then.']) {
    await app.write('Message', text);
    await app.page.waitForTimeout(500);
    // Emptied after the typing, so that only what the sending draws is counted.
    await app.page.evaluate(() => (window.redrawn = {}));
    const send = () => app.press('Send');
    times.push(await timeOpening(app, send, { selector: '[role=button]', text }));
    await app.page.waitForTimeout(1500);
    expect(await isInSight(app, text)).toBe(true);
    redraws.push(countRedraws(await app.page.evaluate(() => window.redrawn), ['ChatListMessageItem']));
  }
  note('a sent message', median(times), 100, 'ms');
  // This has no unit of time, so a median above two fails the run.
  note('messages drawn again by a new one', median(redraws), 2);
});

async function isInSight(app: App, text: string): Promise<boolean> {
  const box = await app.find(text).boundingBox();
  return !!box && box.y > 0 && box.y + box.height < app.page.viewportSize()!.height;
}

/** Gives how far the message in the middle stands from where it should be then. */
function scrollUp(app: App, distance: number): Promise<number> {
  return app.page.evaluate(async (step) => {
    const middle = document.elementFromPoint(innerWidth / 2, innerHeight / 2)!;
    let list = middle;
    while (getComputedStyle(list).overflowY !== 'auto') list = list.parentElement!;
    // Scrolling by 400 moves the message down by 400 as well: 300 - 1000 and 700 - 1400 both give
    // -700, so no jump. If loaded messages push it 12 pixels further, the difference is 12.
    const getPlace = () => middle.getBoundingClientRect().top - list.scrollTop; // the list stands on its head
    const before = getPlace();
    list.scrollTop += step;
    await new Promise((done) => setTimeout(done, 50));
    // A message that has left the page meanwhile has no place to compare, and counts as no jump.
    return middle.isConnected ? Math.abs(getPlace() - before) : 0;
  }, distance);
}
