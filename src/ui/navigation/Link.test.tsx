import { fireEvent, screen } from '@testing-library/react';

import { renderInApp } from '../../../test/renderInApp';
import { Link, type LinkProps } from './Link';

const calls: unknown[] = [];
const note =
  (name: string) =>
  (...args: unknown[]) =>
    void calls.push([name, ...args]);

vi.mock('@/platform/links', () => ({ openAddress: async (url: string) => note('open')(url) }));

const route = { routeName: 'profile', params: { slug: 'ana' } } as const;

test.each<[LinkProps, ...unknown[]]>([
  [route, ['navigate', expect.objectContaining(route)]],
  [{ ...route, replace: true }, ['replace', expect.objectContaining(route)]],
  [{ routeName: 'root', replace: true }, ['navigate', expect.objectContaining({ routeName: 'root' })]],
  [{ href: 'mailto:ana@example.com', ...route }, ['open', 'mailto:ana@example.com']],
  [{ href: undefined, ...route }], // an address that is not known yet leads nowhere
  [{}],
])('a press on %o', (props, ...expected) => {
  calls.length = 0;
  renderInApp(<Link {...props} onPress={note('onPress')} />, {
    router: { navigate: note('navigate'), replace: note('replace') },
  });
  fireEvent.click(screen.getByRole('link'));
  expect(calls).toEqual([...expected, ['onPress']]);
});
