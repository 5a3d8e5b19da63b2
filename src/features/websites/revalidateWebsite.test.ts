import { revalidateWebsite } from './revalidateWebsite';
import type { WebsiteSettingsRecord } from './websiteSettings';

const settings = { enabled: true, bioLinksEnabled: true, domainName: 'ana.example' } as WebsiteSettingsRecord;

function rebuild(changes: Partial<WebsiteSettingsRecord>) {
  const fetched = vi.spyOn(globalThis, 'fetch').mockRejectedValue(new Error('offline'));
  const complained = vi.spyOn(console, 'error').mockImplementation(() => {});
  onTestFinished(() => {
    fetched.mockRestore();
    complained.mockRestore();
  });
  revalidateWebsite({ ...settings, ...changes }, 'ana');
  return { addresses: fetched.mock.calls.map(([address]) => address), complained };
}

test.each([
  {
    changes: { domainNameStatus: 'active' },
    addresses: [/www\.ana\.example\/\?r/, /ana\.example\/links\?r/],
  },
  { changes: { domainNameStatus: 'pending' }, addresses: [/ana\.sites.*\/\?r/, /\/ana\?revalidate=1$/] },
  { changes: { enabled: false }, addresses: [/\/ana\?revalidate=1$/] },
  { changes: { enabled: false, bioLinksEnabled: false }, addresses: [] },
])('$changes rebuilds $addresses', async ({ changes, addresses }) => {
  const rebuilt = rebuild(changes);
  expect(rebuilt.addresses).toEqual(addresses.map((address) => expect.stringMatching(address)));
  await vi.waitFor(() => expect(rebuilt.complained).toHaveBeenCalledTimes(addresses.length));
});
