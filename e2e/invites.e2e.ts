import { members } from '../service/profile/members';
import { invites } from '../service/session/invites';
import { openApp, startService } from './app';

test('a model on a team follows an invite, signs up, and finds their credits', async () => {
  const service = await startService({ member: null });
  const isModel = (id: number) => service.db.get(members).byId(id)?.profile.defaultSpecialtyName === 'Model';
  const { token, recipientIds, senderId } = service.db
    .get(invites)
    .all.find((one) => one.submissionId && isModel(one.recipientIds[0]!))!;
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
  const answers = ['Continue', 'Very experienced', 'Skip', 'I am 18 or older', 'Continue'];
  for (const answer of answers) await app.press(answer);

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
