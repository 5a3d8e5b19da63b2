import { act } from '@testing-library/react';
import { useImperativeHandle } from 'react';

import { pressBack } from '@/platform/backButton.web';
import type { WebPageProps } from '@/platform/WebPage.types';

import { renderInApp } from '../../../test/renderInApp';
import { SiteBrowser } from './SiteBrowser';

const page = vi.hoisted(() => ({
  goBack: vi.fn(),
  show: undefined as unknown as NonNullable<WebPageProps['onPage']>,
}));

vi.mock('@/platform/WebPage', () => ({
  WebPage({ ref, onPage }: WebPageProps) {
    useImperativeHandle(ref, () => ({ tell() {}, reload() {}, goBack: page.goBack }));
    page.show = onPage!;
    return null;
  },
}));

test('back leads from one submission to the others, and from them out of the dashboard', () => {
  const baseUrl = 'https://site.test';
  const initialPath = '/verande/admin/submissions';
  renderInApp(<SiteBrowser baseUrl={baseUrl} initialPath={initialPath} />);
  const backFrom = (path: string) => {
    // The page that logs the member in lies behind the first one.
    act(() => page.show({ url: baseUrl + path, canGoBack: true }));
    return pressBack();
  };

  expect(backFrom(initialPath)).toBe(false);
  expect(backFrom(`${initialPath}?submissionId=1`)).toBe(true);
  expect(page.goBack).toHaveBeenCalledTimes(1);
  expect(backFrom(initialPath)).toBe(false);

  expect(backFrom('/login')).toBe(true);
  expect(backFrom('/login')).toBe(false); // it leads back to itself
});
