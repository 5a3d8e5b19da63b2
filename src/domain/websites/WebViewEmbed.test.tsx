import { fireEvent, render, screen } from '@testing-library/react';
import { useImperativeHandle } from 'react';

import type { WebPageProps } from '@/platform/WebPage.types';

import { WebViewEmbed } from './WebViewEmbed';

const page = vi.hoisted(() => ({ tell: vi.fn(), reload: vi.fn(), goBack: vi.fn() }));
let restart: WebPageProps['onRestart'];

/** Loads and speaks when the test says so. */
vi.mock('@/platform/WebPage', () => ({
  WebPage({ ref, url, onLoadEnd, onMessage, onRestart }: WebPageProps) {
    useImperativeHandle(ref, () => page);
    restart = onRestart;
    return (
      <div data-testid="page" onClick={(event) => onMessage?.(event.detail)} onDoubleClick={onLoadEnd}>
        {url}
      </div>
    );
  },
}));

const getPage = () => screen.getByTestId('page');

test('a page that stays is told where to go, once it can hear it', () => {
  const { rerender } = render(<WebViewEmbed url="https://a.example/" usePostMessageNavigation />);
  const first = getPage();
  rerender(<WebViewEmbed url="https://b.example/" usePostMessageNavigation />);
  page.tell.mockClear(); // nobody heard it
  fireEvent.doubleClick(first);
  expect(page.tell.mock.calls).toEqual([[{ command: 'navigate', url: 'https://b.example/' }]]);

  fireEvent.doubleClick(first); // the page went there
  rerender(<WebViewEmbed url="https://b.example/" usePostMessageNavigation />);
  expect(page.tell).toHaveBeenCalledTimes(1);
  expect(getPage()).toBe(first);
  expect(first.textContent).toBe('https://a.example/');

  restart?.(); // the phone needed its memory, and begins again with the first address
  fireEvent.doubleClick(first);
  expect(page.tell).toHaveBeenCalledTimes(2);
});

test('any other page gives way to the next', () => {
  const { rerender } = render(<WebViewEmbed url="https://a.example/" />);
  const first = getPage();
  rerender(<WebViewEmbed url="https://b.example/" />);
  expect(getPage()).not.toBe(first);
  expect(getPage().textContent).toBe('https://b.example/');
});

test.each([
  { data: '{"command":"addWork"}', hears: { command: 'addWork' } },
  { data: { command: 'addWork' }, hears: null },
  { data: 'no JSON', hears: undefined },
])('of $data the app hears $hears', ({ data, hears }) => {
  const onMessage = vi.fn();
  render(<WebViewEmbed onMessage={onMessage} url="https://a.example/" />);
  fireEvent(getPage(), new CustomEvent('click', { bubbles: true, detail: data }));
  expect(onMessage.mock.calls).toEqual([[hears]]);
});
