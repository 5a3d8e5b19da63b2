import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { act, render } from '@testing-library/react';
import type { ContextType } from 'react';

import { trackPageView } from '@/core/tracking/tracking';

import { AppProviders } from '../../test/AppProviders';
import { createSession } from '../../test/members';
import { PretendApi } from '../../test/PretendApi';
import { useTrackPageView } from './useTrackPageView';

vi.mock('@/core/tracking/tracking', () => ({ trackPageView: vi.fn() }));
beforeEach(() => vi.mocked(trackPageView).mockClear());

interface ScreenProps {
  readonly slug: string;
  readonly isReady?: unknown;
}

function renderScreen(props: ScreenProps) {
  const listeners = new Set<() => void>();
  let isFocused = true;
  const navigation = {
    isFocused: () => isFocused,
    addListener: (_name: string, listener: () => void) => {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
  } as unknown as ContextType<typeof NavigationContext>;

  function Screen({ slug, isReady }: ScreenProps) {
    const page = { title: 'Profile', contentGroup: 'profile', eventType: 'viewedProfile' };
    useTrackPageView(page, [slug], isReady);
    return null;
  }
  const tree = (screen: ScreenProps) => (
    <AppProviders apiClient={new PretendApi()} session={createSession()}>
      <NavigationContext value={navigation}>
        <NavigationRouteContext value={{ key: 'a', name: 'profile', params: { slug: screen.slug } }}>
          <Screen {...screen} />
        </NavigationRouteContext>
      </NavigationContext>
    </AppProviders>
  );

  const { rerender } = render(tree(props));
  return {
    draw: (next: ScreenProps) => rerender(tree(next)),
    setFocused(next: boolean) {
      isFocused = next;
      act(() => listeners.forEach((listener) => listener()));
    },
  };
}

const getPaths = () => vi.mocked(trackPageView).mock.calls.map(([, page]) => page.path);

test('a screen is counted when it shows, when the member comes back and when its subject changes', () => {
  const screen = renderScreen({ slug: 'ana', isReady: true });
  screen.draw({ slug: 'ana', isReady: true });
  expect(getPaths()).toEqual(['/ana']);

  screen.setFocused(false);
  screen.setFocused(true);
  expect(getPaths()).toEqual(['/ana', '/ana']);

  screen.draw({ slug: 'bo', isReady: true });
  expect(getPaths()).toEqual(['/ana', '/ana', '/bo']);
});

test('a screen waits for a record that is still missing', () => {
  const screen = renderScreen({ slug: 'ana', isReady: undefined });
  screen.setFocused(false);
  screen.setFocused(true);
  expect(getPaths()).toEqual([]);
  screen.draw({ slug: 'ana', isReady: {} });
  expect(getPaths()).toEqual(['/ana']);
});
