import { expect } from 'vitest';

import { phoneBook } from '../service/contacts/phoneBook';
import { openApp, startService } from './app';

test('a member connects with those of their contacts who are here, and invites three others', async () => {
  const service = await startService();
  const app = await openApp(service, '/connection-finder', { mayWarn: /502/ });
  await app.press('Connect Contacts');
  await app.see(/^5 of your contacts are/);
  await app.press('Connect All');
  await app.press('Continue');

  await app.press(/^Invite: Hugo Ferreirinho/); // credited here, without an account
  await app.press(/^Invite: Juniper Okafor-Lindh/); // has no number
  await app.write('Search by name, number', 'haru');
  await app.dontSee('Suggested Contacts');
  service.next('/v2/create-contact-invite', { status: 502, answer: 'Bad Gateway' }); // the message goes out before the invite is known
  await app.press(/^Invite: Haruka Minegishi/);
  await app.see(/^Sent: Haruka Minegishi, Invited just now/);
  await expect
    .poll(() => service.received('POST', '/v2/content-share'))
    .toMatchObject([{ shareType: 'messages' }, { shareType: 'email' }, { shareType: 'messages' }]);
  expect(service.received('POST', '/v2/create-contact-invite').at(-1)).toMatchObject({
    recipientPhone: '+819055500126',
    forProfileSlug: 'mirelapetrosian',
  });

  await app.open('/invite');
  await app.see(/^Invite Again: Haruka Minegishi, Invited just now/);
  await app.see(/^Invite Again: Hugo Ferreirinho, Invited just now/);
});

test(
  'who lets the app read contacts at the next step finds people when back',
  { tags: 'browser' },
  async () => {
    const service = await startService();
    const book = service.db.get(phoneBook);
    book.permission = 'denied';
    const app = await openApp(service, '/connection-finder', { mayWarn: /ContactsRefusedError/ });
    await app.press('Connect Contacts');
    await app.press('OK');
    await app.press('Later');

    book.permission = 'granted';
    await app.press('Connect Contacts');
    await app.write('Search by name, number', '(212) 555');
    await app.see(/^Invite: Amara Delacroix-Boone/);
    await app.write('Search by name, number', 'nobody');
    await app.see('No results');
    await app.back();
    await app.see(/^5 of your contacts are/);
  },
);
