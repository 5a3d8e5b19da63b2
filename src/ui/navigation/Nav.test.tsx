import { fireEvent, screen } from '@testing-library/react';

import { renderInApp } from '../../../test/renderInApp';
import { Nav } from './Nav';

const router = { isBackInApp: vi.fn(), back: vi.fn(), navigate: vi.fn() };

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
  renderInApp(<Nav {...props} title="Title" />, { router });

  const button = screen.queryByLabelText('Back');
  expect(Boolean(button)).toBe(leads !== undefined);
  if (button) fireEvent.click(button);
  expect(router.back).toHaveBeenCalledTimes(leads === 'back' ? 1 : 0);
  expect(router.navigate.mock.calls).toEqual(leads === 'to the fallback' ? [[backFallbackRoute]] : []);
});
