import { jobContracts } from '../service/jobs/jobContracts';
import { members } from '../service/profile/members';
import { openApp, startService } from './app';

test('our team lets an application through to its client', async () => {
  const service = await startService({ member: 'ilvatarrantine' });
  const known = service.db.get(members);
  const staff = known.bySlug('ilvatarrantine')!;
  const { hiringPreferences } = known.bySlug('mirelapetrosian')!.detail;
  staff.detail = { ...staff.detail, hiringPreferences }; // or she would be asked about them
  const stored = { 'pelgra-admin-mode': '{"adminMode":true}' };
  const app = await openApp(service, '/jobs?tab=review&moderationStatus=under_review', { stored });
  await app.see('No photos'); // what somebody new offers
  await app.press('Applications');
  await app.see('Ottavia Semprevivo');
  await app.press('Approve');
  await app.see('Approve Application');
  await app.press('Approve');
  await app.see('No results');
  const { all } = service.db.get(jobContracts);
  expect(all.filter(({ moderationStatus }) => moderationStatus === 'under_review')).toEqual([]);
});
