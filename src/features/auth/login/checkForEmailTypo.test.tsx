import * as dialogs from '@/ui/dialogs/alertDialogs';

import { checkForEmailTypo } from './checkForEmailTypo';

test.each([
  ['ana@gmial.com', 'ana@gmail.com'],
  ['ana@hotmal.com@elsewhere.com', 'ana@hotmail.com'],
  ['ana@mgail.com', 'ana@gmail.com'],
  ['ana@icould.com', 'ana@icloud.com'],
  ['ana@gmail.con', 'ana@gmail.com'],
  ['ana@yaho.co', 'ana@yahoo.com'],
  ['ana@hotmial.co.uk', 'ana@hotmail.co.uk'],
  ['ana@outlok.de', 'ana@outlook.de'],
])('%s was meant to be %s', async (email, meant) => {
  const ask = vi.spyOn(dialogs, 'showAlertDialog').mockResolvedValue('primary');
  expect(await checkForEmailTypo(email)).toBe(meant);

  ask.mockResolvedValue(null);
  expect(await checkForEmailTypo(email)).toBe(null);
  ask.mockRestore();
});

test('nobody is asked whether their right address is a slip', async () => {
  const ask = vi.spyOn(dialogs, 'showAlertDialog').mockResolvedValue('primary');
  const known = 'gmail.com Gmail.com yahoo.com hotmail.com outlook.com icloud.com aol.com live.com msn.com';
  const abroad = 'yahoo.co.uk yahoo.com.br yahoo.fr hotmail.co.uk hotmail.fr outlook.de live.co.uk aol.de';
  const alike = 'mail.com email.com ymail.com googlemail.com gmail.ru cloud.com levi.com aon.com outlet.com';
  for (const domain of `${known} ${abroad} ${alike} pelgra.com`.split(' '))
    await checkForEmailTypo(`ana@${domain}`);
  await checkForEmailTypo('ana');
  expect(ask.mock.calls).toEqual([]);
  ask.mockRestore();
});
