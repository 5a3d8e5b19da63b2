import type { Service } from '../service/createService';
import { members } from '../service/profile/members';
import { submissions } from '../service/submissions/submissions';
import { openApp, startService } from './app';

/** The magazine decides on what the photographer sent under this title. */
async function accept({ db, url }: Service, title: string) {
  const { id: submitterId } = db.get(members).bySlug('mirelapetrosian')!;
  const sent = db.get(submissions).all.filter((one) => one.submitterId === submitterId);
  const { id } = sent.find((one) => one.title === title && one.status === 'submitted')!;
  await fetch(`${url}/stand-in/submissions/${id}/accept`, { method: 'POST' });
}

test('a photographer finds a submission and follows it to its decision', async () => {
  const service = await startService();
  const app = await openApp(service, '/get-published?tab=submissions');

  await app.write('Search submissions', 'second skin couture');
  await app.dontSee('Four Sisters');
  await app.press('Second Skin');
  await app.seeTitle('Second Skin');
  await accept(service, 'Second Skin');
  await app.see('Accepted');
  await app.press('Detail');
  await app.see('Timeline');
  await app.pressAt(60, 200); // the first photo, above the panel with the details
  await app.see('Add comment...');
  await app.press('Back');
  await app.see('Timeline');
  await app.press('Back');
  await app.press('Clear');
  await app.see('Four Sisters');
});

test('a photographer takes a submission back, and puts another one away', async () => {
  const app = await openApp(await startService(), '/get-published?tab=submissions');

  await app.write('Search submissions', 'room 14 the long evening');
  await app.dontSee('Four Sisters');
  await app.press('Room 14');
  await app.seeTitle('Room 14');
  await app.press('More');
  await app.press('Request Cancel');
  await app.write('Enter a reason', 'Somebody else has taken it.');
  await app.press('Submit');
  await app.see('Submission Canceled');
  await app.see('Canceled');
  await app.press('Back');
  await app.press('Clear');

  await app.press('Paper Dresses');
  await app.press('Archive');
  await app.see('Submission archived');
  await app.dontSee('Paper Dresses');
  await app.press('Undo');
  await app.see('Paper Dresses');
});
