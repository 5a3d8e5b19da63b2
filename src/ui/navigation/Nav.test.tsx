import { fireEvent, screen } from '@testing-library/react';

import { renderInScreen } from '../../../test/renderInScreen';
import { Nav } from './Nav';

const router = { isBackInApp: vi.fn(), back: vi.fn(), navigate: vi.fn() };
vi.mock('@/navigation/router', () => ({ useRouter: () => router }));

const backFallbackRoute = { routeName: 'jobs' } as const;

test.each([
  { hasHistory: true, props: { backFallbackRoute }, leads: 'back' },
  { hasHistory: false, props: { backFallbackRoute }, leads: 'to the fallback' },
  { hasHistory: false, props: { canGoBack: true }, leads: 'nowhere' },
  { hasHistory: false, props: {}, leads: undefined },
  { hasHistory: true, props: { canGoBack: false }, leads: undefined },
  { hasHistory: true, props: { leftContent: null }, leads: undefined },
])('with history $hasHistory and $props, the back button leads $leads', ({ hasHistory, props, leads }) => {
  vi.clearAllMocks();
  router.isBackInApp.mockReturnValue(hasHistory);
  renderInScreen(<Nav {...props} title="Title" />);

  const button = screen.queryByLabelText('Back');
  expect(Boolean(button)).toBe(leads !== undefined);
  if (button) fireEvent.click(button);
  expect(router.back).toHaveBeenCalledTimes(leads === 'back' ? 1 : 0);
  expect(router.navigate.mock.calls).toEqual(leads === 'to the fallback' ? [[backFallbackRoute]] : []);
});
