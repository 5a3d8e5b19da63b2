import { expect } from 'vitest';

import { openApp, startService } from './app';
import { drawPhoto } from './drawPhoto';

const PREVIEW = '/publication-detail?orgSlug=verande&pubSlug=verande-13-second-look-print';

test('an editor takes a story out of a draft and brings the issue out', async () => {
  const service = await startService({ member: 'helenesanderviken' });
  const app = await openApp(service, PREVIEW);
  const removal = /^Remove: /;
  await app.see('Preview');
  await app.press(removal);
  await app.press('Remove');
  await app.dontSee('Are you sure?');

  await app.press('Publish');
  await app.see('Ready to publish?');
  await app.press('Publish');
  await app.dontSee('Preview');
  await app.see(/^Released /);
});

test('an issue begins with what a call brought in, and can be given up', async () => {
  const service = await startService({ member: 'helenesanderviken' });
  const app = await openApp(service, '/add-publication?orgSlug=verande&catSlug=the-long-evening');
  await app.write('Title', 'Evenings');
  await app.press('Continue to Preview');
  await app.press('Upload cover');
  await app.pick('Choose from Photo Library', drawPhoto('issue', 60, { width: 900, height: 1200 }));
  await app.see('Remove Cover');
  await app.see('No editorials yet');
  await app.press('+ Add Editorials');
  await app.see('All accepted submissions');
  await app.press('Add Editorials');
  await app.dontSee('No editorials yet');

  await app.press('Discard');
  await app.press('Discard');
  await app.see('The issue is deleted');
  await app.seeTitle('Verande');
  expect(service.received('DELETE', '/v2/publications/17')).toHaveLength(1);
});
