import { config } from '@/core/settings/config';

import { PretendApi } from '../../../test/PretendApi';
import { sendSupportEmail, type SupportEmailRequest, type SupportPage } from './supportEmail';

const MAIL = 'POST /email/send-support-email';
const letter = { name: 'Ana Prado', email: 'ana@example.com', body: 'Hi\nthere' };

async function send(page: SupportPage, request: Partial<SupportEmailRequest> = {}) {
  const apiClient = new PretendApi().on(MAIL, {});
  await sendSupportEmail(apiClient, page, { ...letter, ...request });
  return apiClient.received(MAIL)[0] as Record<'subject' | 'body' | 'fromName' | 'fromEmail', string>;
}

test.each([
  { routeName: 'profile-verify-ownership', params: { slug: 'ana', token: 's3cret', invite: 's3cret' } },
  { routeName: 'accept-invite-logged-in', params: { inviteClaimed: 's3cret' } },
  '/reset-password?token=s3cret',
])('nobody who reads a letter from %o could act as its writer', async (page) => {
  const { body } = await send(page, { path: '/start?invite=s3cret' });
  expect(body).toMatch(/^Hi\nthere\n\n--\n/);
  expect(body).not.toContain('s3cret');
});

test('what a link put into the head of a letter stays on its line', async () => {
  const bcc = '\r\nBcc: all@example.com';
  const mail = await send('/ana', { name: `Ana${bcc}`, email: `ana@example.com${bcc}`, subject: `Hi${bcc}` });
  expect([mail.subject, mail.fromName, mail.fromEmail].join()).not.toMatch(/[\r\n]/);
  expect(mail.subject).toBe('Hi Bcc: all@example.com');
});

test.each([
  { path: '/works/fog', url: `${config.appUrl}/works/fog` },
  { path: '.evil.example/works', url: null },
  { path: '//evil.example', url: null },
  { path: null, url: null },
])('a letter about $path names the address $url', async ({ path, url }) => {
  const { body } = await send('/ana', { path });
  expect(/Relevant URL: (.*)/.exec(body)?.[1] ?? null).toBe(url);
});

test('a screen without a web path is named by its route, with what it showed beside it', async () => {
  const { body } = await send({ routeName: 'model-checkup', params: { slug: 'ana' } });
  expect(body).toContain(`Page: ${config.appUrl}/model-checkup / {"slug":"ana"}`);
});
