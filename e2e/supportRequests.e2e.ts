import { expect } from 'vitest';

import { supportRequests } from '../service/requests/supportRequests';
import { openApp, startService } from './app';

test('our team finds the merge requests that wait, and puts one away', async () => {
  const service = await startService({ member: 'ilvatarrantine' });
  const known = service.db.get(supportRequests);
  const isWaiting = (one: (typeof known.all)[number]) =>
    one.requestType === 'merge' && one.requestStatus === 'review_required' && !one.dateDeleted;
  const count = known.all.filter(isWaiting).length;

  const app = await openApp(
    service,
    '/admin/support-requests?requestType=merge&requestStatus=review_required',
  );
  await app.see(`Showing 1-${count} of ${count} results`);
  await app.press('Archive');
  await app.press('Confirm');
  await app.see(`Showing 1-${count - 1} of ${count - 1} results`);
  expect(known.all.filter(isWaiting)).toHaveLength(count - 1);
});
