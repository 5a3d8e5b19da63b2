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
  talks.addHistory(talk, MESSAGES - talk.messages.length);
  const newest = talk.messages.at(-1)!.body;

  const app = await openApp(service, '/inbox?tab=messages', { prepare: watchDrawings });
  const row = app.find(/^Priyanka Devasthali/);
  await row.waitFor();
  await app.page.waitForTimeout(3000); // the screen comes to rest
  const sign = { selector: '#window [role=button]', text: newest };
  note('a conversation, at its end', await timeOpening(app, () => row.tap(), sign), 500, 'ms');
  await app.page.waitForTimeout(2000);

  let pages = 1;
  app.page.on('response', (response) => {
    if (response.url().includes('beforeId=')) pages += 1;
  });
  let longestJump = 0;
  const { longestTask } = await tracePage(app, async () => {
    while (pages < MESSAGES / PAGE) longestJump = Math.max(longestJump, await scrollUp(app));
  });
  note('longest jump while older messages load', longestJump, 1, 'px');
  note('longest task on the way up', longestTask, 50, 'ms');

  const times: number[] = [];
  const redraws: number[] = [];
  for (const text of ['Thank you!', 'And the coat?', 'Thursday, then.']) {
    await app.write('Message', text);
    await app.page.waitForTimeout(500);
    await app.page.evaluate(() => (window.redrawn = {}));
    const send = () => app.press('Send');
    times.push(await timeOpening(app, send, { selector: '#window [role=button]', text }));
    await app.page.waitForTimeout(1500);
    redraws.push(countRedraws(await app.page.evaluate(() => window.redrawn), ['ChatListMessageItem']));
  }
  note('a sent message', median(times), 100, 'ms');
  note('messages drawn again by a new one', median(redraws), 2);
});

/** Gives how far the message in the middle stood from where it should have been. */
function scrollUp(app: App): Promise<number> {
  return app.page.evaluate(async () => {
    const STEP = 300;
    const middle = document.elementFromPoint(innerWidth / 2, innerHeight / 2)!;
    let list = middle;
    while (getComputedStyle(list).overflowY !== 'auto') list = list.parentElement!;
    const getPlace = () => middle.getBoundingClientRect().top - list.scrollTop; // the list stands on its head
    const before = getPlace();
    list.scrollTop += STEP;
    await new Promise((done) => setTimeout(done, 50));
    return middle.isConnected ? Math.abs(getPlace() - before) : 0;
  });
}
