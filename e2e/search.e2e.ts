import { openApp, startService } from './app';

test('a member finds somebody by a name with a slip in it, and comes back to the search', async () => {
  const app = await openApp(await startService(), '/omnisearch');
  await app.write('Search', 'odete verhaegen');
  await app.press(/^Odette Verhaeghen/);
  await app.see('Model Card');

  await app.back();
  await app.see(/^All members matching/);
  await app.press('Clear');
  await app.see(/^Odette Verhaeghen/); // among the last searches
});

test('a member finds photos by what they show, and more that are like one of them', async () => {
  const app = await openApp(await startService(), '/works');
  await app.write('Search photos', 'pearls');
  await app.pressReturn();
  await app.see(/^Photo by/);

  await app.press('Filters');
  await app.press('Most popular');
  await app.press('Apply');
  await app.see('Most popular');
  await app.press(/^Photo by/);
  await app.press('More like this');
  await app.see('Remove from search');
  await app.see(/^Photo by/);
});
