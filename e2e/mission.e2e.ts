import { openApp, startService } from './app';

test('a member reads what we are here for, and answers', async () => {
  const service = await startService({ member: 'ilvatarrantine' });
  const app = await openApp(service, '/debug-menu');
  await app.press('Mission');
  await app.see('Help us build it');
  await app.press('Message us');
  await app.see('Founding Member Feedback');
});
