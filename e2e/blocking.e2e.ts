import { expect } from 'vitest';

import { blocks } from '../service/profile/blocks';
import { members } from '../service/profile/members';
import { works } from '../service/work/works';
import { openApp, startService } from './app';

test('a member makes peace with somebody, and shows a photo again', async () => {
  const service = await startService();
  const { id } = service.db.get(members).bySlug('mirelapetrosian')!;
  const work = service.db.get(works).creditedTo(id)[0]!;
  const credit = work.credits.find(({ profileId }) => profileId === id)!;
  credit.showInPortfolio = false;

  const app = await openApp(service, '/mirelapetrosian/settings/blocking');
  await app.press('Manage Blocked Profiles');
  await app.press('Unblock Bastian Quellmalzer');
  await app.press('Confirm');
  await app.see('Unblocked');
  expect(service.db.get(blocks).by(id)).toEqual([]);
  await app.back();

  await app.press('Manage Hidden Photos');
  await app.press('Re-add to Portfolio');
  await app.press('Re-add');
  await app.see('No results');
  expect(credit.showInPortfolio).toBe(true);
});
