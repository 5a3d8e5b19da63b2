import { members } from '../service/profile/members';
import { openApp, startService } from './app';

const stored = { 'pelgra-admin-mode': '{"adminMode":true}' };

test('our team locks a magazine’s account but not its people, and writes down why', async () => {
  const service = await startService({ member: 'ilvatarrantine' });
  const at = (slug: string) => service.db.get(members).bySlug(slug)!.admin;
  const app = await openApp(service, '/verande', { stored });
  await app.see('Publisher Status');
  await app.press('Lock');
  await app.press('Spam');
  await app.press('Organization Closed');
  await app.press('Include reps');
  await app.press('Lock Account');
  await app.see('Profile locked');
  await app.see('Org Closed');
  expect(at('verande')).toMatchObject({ locked: true, lockedReason: 'org_closed' });
  expect(at('helenesanderviken').locked).toBe(false);

  await app.press('Add note');
  await app.write('What should the team know?', 'The last issue came out in May.');
  await app.press('Submit');
  await app.see('The last issue came out in May.');
});

test('our team finds out why a member gets no mail, and lets it through again', async () => {
  const service = await startService({ member: 'joostmeridenhof' });
  const mirela = service.db.get(members).bySlug('mirelapetrosian')!;
  const emails = mirela.admin.emails.map((email) => ({ ...email, suppressionReason: 'bounce' as const }));
  mirela.admin = { ...mirela.admin, emails };
  const app = await openApp(service, '/mirelapetrosian', { stored });
  await app.press('Edit mirelapetrosian@example.com');
  await app.press('Bounce');
  await app.press('None');
  await app.press('Update');
  await expect.poll(() => mirela.admin.emails[0]?.suppressionReason).toBeNull();
  await app.press('Admin mode');
  await app.press('Message'); // the page itself
});
