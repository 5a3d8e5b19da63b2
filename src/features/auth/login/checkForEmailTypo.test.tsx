import { jaroWinklerDistance } from '@/domain/profile/jaroWinklerDistance';
import * as dialogs from '@/ui/dialogs/alertDialogs';

import { checkForEmailTypo, MAIL_DOMAINS, TYPO_SIMILARITY } from './checkForEmailTypo';

test.each([
  ['ana@gmial.com', 'ana@gmail.com'],
  ['ana@hotmal.com@elsewhere.com', 'ana@hotmail.com'],
  ['ana@gmail.com', null],
  ['ana@pelgra.com', null],
  ['ana', null],
])('%s was meant to be %s', async (email, meant) => {
  const ask = vi.spyOn(dialogs, 'showAlertDialog').mockResolvedValue('primary');
  expect(await checkForEmailTypo(email)).toBe(meant);

  ask.mockClear().mockResolvedValue(null);
  expect(await checkForEmailTypo(email)).toBe(null);
  expect(ask).toHaveBeenCalledTimes(meant ? 1 : 0);
  ask.mockRestore();
});

test('no right address is taken for a slip of another one', () => {
  for (const one of MAIL_DOMAINS)
    for (const other of MAIL_DOMAINS)
      if (one !== other) expect(jaroWinklerDistance(one, other)).toBeLessThan(TYPO_SIMILARITY);
});
