import { fireEvent, screen } from '@testing-library/react';

import { VisitorRoutes } from '@/navigation/useMayOpen';

import { renderInApp } from '../../../test/renderInApp';
import { ButtonLink } from './ButtonLink';
import { Link, type LinkProps, TextLink } from './Link';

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

test('what leads where the viewer may not go is plain text, and no button', () => {
  const issue = { routeName: 'edit-publication', params: { orgSlug: 'vela', pubSlug: 'tides' } } as const;
  renderInApp(
    <>
      <TextLink {...issue}>The issue</TextLink>
      <ButtonLink {...issue}>Edit</ButtonLink>
      <VisitorRoutes value={['terms']}>
        <TextLink {...route}>Ana</TextLink>
        <TextLink routeName="terms">Terms</TextLink>
      </VisitorRoutes>
    </>,
  );
  expect(screen.getByText('The issue')).toBeTruthy();
  expect(screen.getByText('Ana')).toBeTruthy();
  expect(screen.queryByText('Edit')).toBeNull();
  expect(screen.getAllByRole('link').map(({ textContent }) => textContent)).toEqual(['Terms']);
});
