import { submissions } from '../service/submissions/submissions';
import { openApp, startService } from './app';

const RETRY = 'Your message was not sent. Tap to try again.';

test('a photographer writes to a magazine through a tunnel, gets her page, and asks the team to verify its credits', async () => {
  const service = await startService();
  const { id } = service.db.get(submissions).all.find(({ title }) => title === 'Four Sisters')!;
  const app = await openApp(service, `/submission?slug=mirelapetrosian&submissionId=${id}`, {
    mayWarn: /ERR_INTERNET|Error report|EventSource/,
  });
  const getSent = () => service.received('POST', `/v2/submissions/${id}/send-message`);

  await app.write('Message', 'The stylist made it herself.');
  await app.press('Send');
  await app.see('The stylist made it herself.');
  await expect.poll(getSent).toHaveLength(1);

  await app.context.setOffline(true);
  await app.write('Message', 'Which size do you need?');
  await app.press('Send');
  await app.see(RETRY);
  await app.press('Detail');
  await app.press('Chat');
  await app.context.setOffline(false);
  await app.press(RETRY);
  await app.dontSee(RETRY);
  await expect.poll(getSent).toHaveLength(2);

  await fetch(`${service.url}/stand-in/submissions/${id}/tear-sheet`, { method: 'POST' });
  await app.see('It is out. Here is your page.');
  await app.press('Verify Credits');
  await app.press(/\/start\?invite=/);
  await app.see(/^Link copied\s+–\s+Share it with Hugo/);
  await app.press('Done');
  await app.see('Send Reminder');
});
