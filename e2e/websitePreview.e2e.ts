import { expect } from 'vitest';

import { changeDetail } from '../service/profile/changeMember';
import { members } from '../service/profile/members';
import { websites } from '../service/websites/websites';
import { openApp, startService } from './app';

test('a member designs a website, and puts it online', async () => {
  const service = await startService();
  const mirela = service.db.get(members).bySlug('mirelapetrosian')!;
  const app = await openApp(service, '/menu');
  await app.press('Preview Your Site');
  await app.press('Elegant');
  await app.press('Top Photos');
  await app.press('Large');
  await app.press('Publish');
  await app.seeTitle('Website');

  expect(mirela.detail).toMatchObject({ websiteEnabled: true, bioLinksEnabled: true });
  const look = { template: 'elegant', color1: '#fff', gridSize: 'jumbo', workSort: 'top' };
  expect(service.db.get(websites).of(mirela)).toMatchObject({ look });
});

test('a member picks the works of a website', async () => {
  const service = await startService();
  const mirela = service.db.get(members).bySlug('mirelapetrosian')!;
  changeDetail(mirela, { websiteEnabled: true });
  const website = service.db.get(websites).open(mirela);
  website.look = { ...website.look, workSort: 'top' };

  const app = await openApp(service, '/website-preview');
  await app.press('Top Photos');
  await app.press('Custom');
  await app.press('Choose Photos');
  const works = app.page.getByRole('checkbox');
  await works.nth(0).tap();
  await works.nth(1).tap();
  await app.press('Add 2');
  await app.see('Add More Photos');
  await app.press('Save');
  await app.dontSee('Add More Photos');
  expect(website.workIds).toHaveLength(2);
});
