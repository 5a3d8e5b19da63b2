import { openApp, startService } from '../e2e/app';
import { note } from './figures';
import { watchDrawings } from './watchDrawings';

test('only what shows a change is drawn again', async () => {
  const service = await startService({ site: 'dist/bench', member: 'helenesanderviken' });
  const app = await openApp(service, '/feed?category=all', { prepare: watchDrawings });
  const heart = app.page.getByRole('button', { name: 'Love', exact: true }).nth(4);
  await heart.waitFor();
  await app.page.waitForTimeout(3000);
  const look = (act: () => Promise<unknown>) => async () => {};
  const take = async () => {
    await app.page.waitForTimeout(1500);
    return app.page.evaluate(() => {
      const { redrawn } = window;
      window.redrawn = {};
      return redrawn;
    });
  };
  console.log('before', await take());
  await heart.tap();
  console.log('love', await take());
  service.push('helenesanderviken', { type: 'newMessage', counts: {} });
  console.log('count', await take());
});
