import { fireEvent, screen } from '@testing-library/react';

import { getInstagramUsername } from '@/domain/links/contactLinks';
import { getInstagramCredits } from '@/features/work/detail/info/getInstagramCredits';
import * as links from '@/platform/links';

import { renderInApp } from '../../../../test/renderInApp';
import { ContactLinks } from './ContactLinks';

test('the Instagram account that opens here is the one that copied credits name', async () => {
  const open = vi.spyOn(links, 'openAddress').mockResolvedValue();
  renderInApp(<ContactLinks />);
  fireEvent.click(await screen.findByRole('link', { name: 'Instagram' }));
  const account = getInstagramUsername(open.mock.calls[0]![0]);
  expect(getInstagramCredits([])).toBe(`\nVia @${account}`);
  open.mockRestore();
});
