import { NavigationContext } from '@react-navigation/native';
import { act } from '@testing-library/react';
import { type ContextType, useImperativeHandle } from 'react';

import * as paths from '@/navigation/paths/navigateToPath';
import type { WebPageProps } from '@/platform/WebPage.types';

import { renderInApp } from '../../../test/renderInApp';
import { SiteBrowser } from './SiteBrowser';

const page = vi.hoisted(() => ({
  goBack: vi.fn(),
  reload: vi.fn(),
  mayLoad: undefined as unknown as NonNullable<WebPageProps['mayLoad']>,
  show: undefined as unknown as NonNullable<WebPageProps['onPage']>,
}));

vi.mock('@/platform/WebPage', () => ({
  WebPage({ ref, onPage, mayLoad }: WebPageProps) {
    useImperativeHandle(ref, () => ({ tell() {}, reload: page.reload, goBack: page.goBack }));
    page.show = onPage!;
    page.mayLoad = mayLoad!;
    return null;
  },
}));

const baseUrl = 'https://site.test';
const initialPath = '/verande/admin/submissions';

test.each([
  { path: `${initialPath}/calls-for-work`, reloads: 1 },
  { path: '/publication-detail?orgSlug=verande&pubSlug=summer', reloads: 1 },
  { path: '/mirelapetrosian', reloads: 0 }, // an answer may be half written
])('after a visit to $path the page loads again $reloads times', ({ path, reloads }) => {
  page.reload.mockClear();
  vi.spyOn(paths, 'navigateToPath').mockReturnValue(true);
  const listeners = new Map<string, () => void>();
  const navigation = {
    isFocused: () => true,
    addListener(event: string, listener: () => void) {
      listeners.set(event, listener);
      return () => {};
    },
  } as unknown as ContextType<typeof NavigationContext>;
  renderInApp(
    <NavigationContext value={navigation}>
      <SiteBrowser baseUrl={baseUrl} initialPath={initialPath} />
    </NavigationContext>,
  );

  expect(page.mayLoad(baseUrl + path)).toBe(false);
  for (let visit = 0; visit < 2; visit += 1) {
    act(() => listeners.get('blur')!());
    act(() => listeners.get('focus')!());
  }
  expect(page.reload).toHaveBeenCalledTimes(reloads);
});

test('every way back leads from one submission to the others, and from them out of the dashboard', () => {
  const listeners = new Set<(event: object) => void>();
  const navigation = {
    isFocused: () => true,
    setOptions() {},
    addListener(name: string, listener: (event: object) => void) {
      if (name === 'beforeRemove') listeners.add(listener);
      return () => void listeners.delete(listener);
    },
  } as unknown as ContextType<typeof NavigationContext>;
  renderInApp(
    <NavigationContext value={navigation}>
      <SiteBrowser baseUrl={baseUrl} initialPath={initialPath} />
    </NavigationContext>,
  );
  /** Whether the member leaves the screen. */
  const leavesFrom = (path: string) => {
    // The page that logs the member in lies behind the first one.
    act(() => page.show({ url: baseUrl + path, canGoBack: true }));
    const preventDefault = vi.fn();
    act(() => listeners.forEach((tell) => tell({ data: { action: { type: 'GO_BACK' } }, preventDefault })));
    return preventDefault.mock.calls.length === 0;
  };

  expect(leavesFrom(initialPath)).toBe(true);
  expect(leavesFrom(`${initialPath}?submissionId=1`)).toBe(false);
  expect(page.goBack).toHaveBeenCalledTimes(1);
  expect(leavesFrom(initialPath)).toBe(true);

  // A list that was narrowed leads on to the same submission once more.
  const narrowed = `${initialPath}?status=submitted`;
  expect(leavesFrom(`${narrowed}&submissionId=1`)).toBe(false);
  act(() => page.show({ url: baseUrl + narrowed, canGoBack: true }));
  expect(leavesFrom(`${narrowed}&submissionId=1`)).toBe(false);

  expect(leavesFrom('/login')).toBe(false);
  expect(leavesFrom('/login')).toBe(true); // it leads back to itself
});
