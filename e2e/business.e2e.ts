import type { Service } from '../service/createService';
import { members } from '../service/profile/members';
import { reps } from '../service/profile/reps';
import { openApp, startService } from './app';

const findOrganisation = (service: Service, slug: string) => {
  const found = service.db.get(members).bySlug(slug)!;
  return { ...found, reps: service.db.get(reps).of(found.id) };
};

test('a member adds a business, and finds its page', async () => {
  const service = await startService();
  const app = await openApp(service, '/add-business-profile');
  await app.press('Continue');
  await app.press('Brand');
  await app.press('Clothing Brand');
  await app.press('Increase exposure for my brand');
  await app.press('Continue');
  await app.write('Enter brand name', 'Halden Row');
  await app.press('Continue');
  await app.see('What is your title at Halden Row?');
  await app.press('Founder');
  await app.see('Where is Halden Row headquartered?');
  await app.press('Continue'); // where she lives
  await app.write('Instagram username', 'haldenrow');
  await app.pressReturn();
  await app.press('No'); // hires nobody
  await app.see('Upload Photos');
});
