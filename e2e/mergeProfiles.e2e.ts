import { members } from '../service/profile/members';
import { openApp, startService } from './app';

test('our team makes one profile of a member’s two, with the address that they read', async () => {
  const service = await startService({ member: 'ilvatarrantine' });
  const at = (slug: string) => service.db.get(members).bySlug(slug)!;
  const stored = { 'pelgra-admin-mode': '{"adminMode":true}' };
  const app = await openApp(service, '/mirelapetrosian', { stored });
  await app.press('2 possible duplicates');
  await app.press('Merge: Mirela P. Studio');
  await app.press('mirelapstudio@example.com');
  await app.press('Merge…');
  await app.press('Merge');
  await app.see('Profiles merged');
  await app.see('Possible duplicate'); // one of the two is left
  expect(at('mirelapstudio')).toBe(at('mirelapetrosian'));
  expect(at('mirelapetrosian').account.email).toBe('mirelapstudio@example.com');
});

test('our team sets what a fashion house may do', async () => {
  const service = await startService({ member: 'joostmeridenhof' });
  const house = service.db.get(members).bySlug('maisoncorvelle')!;
  const app = await openApp(service, '/maisoncorvelle/settings/admin');
  await app.press('Trusted');
  await app.write('foo, bar, baz', 'couture, vip');
  await app.write('$0.00', '12.50');
  await app.press('Save');
  await app.see('Changes saved');
  expect(house.admin).toMatchObject({ trustedCurator: true, adminTags: ['couture', 'vip'] });
  await app.reload();
  await expect.poll(() => app.find('$0.00').inputValue()).toBe('$12.50');
});
