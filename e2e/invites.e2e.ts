import { expect } from 'vitest';

import { members } from '../service/profile/members';
import { invites } from '../service/session/invites';
import { openApp, startService } from './app';

test('a hair stylist on a team follows an invite, signs up, and finds their credits', async () => {
  const service = await startService({ member: null });
  const isStylist = (id: number) =>
    service.db.get(members).byId(id)?.profile.defaultSpecialtyName === 'Hair Stylist';
  const { token, recipientIds, senderId } = service.db
    .get(invites)
    .all.find((one) => one.submissionId && isStylist(one.recipientIds[0]!))!;
  const [ownName, senderName] = [recipientIds[0]!, senderId].map(
    (id) => service.db.get(members).byId(id)!.profile.fullName,
  );

  const app = await openApp(service, `/start?invite=${token}`);
  await app.see(new RegExp(`${senderName}.*wants you to verify`));
  await app.press(ownName!);
  await app.press('Use Email');
  await app.write('Email', 'invited@example.com');
  await app.write('Password', 'a-long-one');
  await app.press('Create Account');
  await app.press('Not Now');

  // What others know of them already, they are not asked again.
  await app.press('Continue');
  await app.see('Confirm your info');
  for (const answer of ['Continue', 'Very experienced', 'Skip']) await app.press(answer);
  await app.see('What opportunities are you open to?');
  for (const answer of ['Continue', 'No', "I'm not represented", 'Later']) await app.press(answer);

  await app.see('Make sure your credits are correct');
  await app.see(ownName!);
  await app.press('Make Changes');
  await app.press('Request');
  await app.see('Credit requested');
  await app.press('Done');
  await app.see(/awaiting approval/);
  await app.press('Continue');
  await app.see(/start building/);
});

test('a member asks somebody whom others credited to come, by e-mail', async () => {
  const service = await startService();
  const app = await openApp(service, '/hugoferreirinho');
  await app.press('Send Invite');
  await app.see('Invite Hugo to Pelgra');
  await app.write('name@example.com', 'hugo@elsewhere.example');
  await app.press('Send');
  await app.see('Invite sent');
  await expect
    .poll(() => service.mails('hugo@elsewhere.example'))
    .toMatchObject([{ link: expect.stringContaining('/start?invite=') as string }]);
});
