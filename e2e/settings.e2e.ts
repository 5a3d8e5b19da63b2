import { expect } from 'vitest';

import { pushSettings } from '../service/notifications/pushSettings';
import { members } from '../service/profile/members';
import { openApp, startService } from './app';

test('a member wants to hear less of loves and more of jobs', async () => {
  const service = await startService();
  const mirela = service.db.get(members).bySlug('mirelapetrosian')!;
  const wanted = service.db.get(pushSettings).ofMember(mirela);
  const app = await openApp(service, '/mirelapetrosian/settings/notifications');
  await app.press('Push');
  await app.press('Loves for your photos');
  await expect
    .poll(() => wanted.filter(({ enabled }) => !enabled))
    .toMatchObject([{ notificationType: 'love' }]);

  await app.press('Send Push Notifications');
  await app.press('1 per day');
  await app.press('4 per day');
  const digest = '/v2/profiles/mirelapetrosian/job-post-digest';
  await expect
    .poll(() => service.received('POST', `${digest}/set-interval`))
    .toEqual([{ interval: 'four_per_day' }]);
  await app.reload();
  await app.press('Push');
  await app.see('4 per day');
});
