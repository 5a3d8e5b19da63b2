import { jobPosts } from '../service/jobs/jobPosts';
import { openApp, startService } from './app';

test('a photographer follows a link to a job, applies, and looks at what else its client offers', async () => {
  const service = await startService();
  const { slug } = service.db
    .get(jobPosts)
    .all.find(
      ({ specialtyName, jobType }) => specialtyName === 'Photographer' && jobType === 'product-shots',
    )!;
  const app = await openApp(service, `/jobs/seeking-photographer-${slug}`);
  await app.see(/Our bags for the new shop/);

  await app.press('Save');
  await app.see('Saved');
  await app.press('Apply');
  await app.dontSee('Saved');
  await app.press('Back');
  await app.see('View Proposal');

  await app.press(/Seeking 3 Female Models for Lookbook/);
  await app.see(/The autumn lookbook/);
  await app.press('More');
  await app.see('Report Post');
  await app.press('Cancel');
  await app.press('Back');
  await app.see(/Our bags for the new shop/);
  await app.see('View Proposal');
});
