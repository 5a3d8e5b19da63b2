import { calls } from '../service/calls/calls';
import { actAs, openApp, startService } from './app';

test('a photographer finds a magazine that takes beauty work for nothing', async () => {
  const service = await startService();
  const app = await openApp(service, '/get-published');
  await app.see('Notable Publishers');

  await app.press('Free to Submit');
  await app.seeTitle('Free to Submit');
  await app.press('Genre');
  await app.press(/^(★ )?Beauty$/);
  await app.seeTitle('Specializing in Beauty');
  await app.press('One Colour');
  await app.press('Back');
  await app.seeTitle('Specializing in Beauty');

  await app.press('Clear');
  await app.see('Notable Publishers');
});

test('a member finds a call again that she saved', async () => {
  const service = await startService();
  const app = await openApp(service, '/get-published');
  await app.press('Saved');
  await app.see('No results');

  const call = service.db.get(calls).all.find(({ title }) => title === 'Skin, Only')!;
  await (await actAs(service, 'mirelapetrosian')).post(`/v2/submission-categories/${call.id}/save`, {});
  await app.press('View Calls for Work');
  await app.press('Saved');
  await app.see('Skin, Only');
  await app.dontSee('View Calls for Work');
});

test('publishers of one kind have a page of their own', async () => {
  const app = await openApp(await startService(), '/get-published');
  await app.press('View all: Popular Publishers');
  await app.seeTitle('Popular Publishers');
  await app.see('Couture Without a House');
  await app.press('Back');
  await app.see('Notable Publishers');
});
