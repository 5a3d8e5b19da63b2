import { openAddress } from './links';

test.each([
  { url: 'https://a.io/x', opens: true },
  { url: ' HTTP://a.io', opens: true },
  { url: 'mailto:ana@a.io', opens: true },
  { url: 'tel:+3612345', opens: true },
  { url: 'sms:+3612345', opens: true },
  { url: 'javascript://a.io/http://', opens: false },
  { url: 'java\nscript:alert(1)', opens: false },
  { url: 'intent://scan#Intent;end', opens: false },
  { url: 'file:///data', opens: false },
  { url: '/ana', opens: false },
])('$url leaves the app: $opens', async ({ url, opens }) => {
  const open = vi.spyOn(window, 'open').mockReturnValue(null);
  await openAddress(url);
  expect(open).toHaveBeenCalledTimes(opens ? 1 : 0);
  open.mockRestore();
});
