import { NavigationContext } from '@react-navigation/native';
import { act, renderHook } from '@testing-library/react';
import type { ContextType } from 'react';

import { type NotificationMessage, passesInAppNotificationFilters } from '@/core/push/inAppNotifications';
import { reportOpening } from '@/core/push/reconnect';
import { useJobContractNotificationWatcher } from '@/features/job-contracts/useJobContractNotificationWatcher';
import { useRefreshOnNews } from '@/member/news/useRefreshOnNews';

/** A screen that hears of news, and which others can cover. */
function open(useNews: (onReceived: () => void) => void) {
  const onReceived = vi.fn();
  const listeners = new Set<() => void>();
  let isFocused = true;
  const navigation = {
    isFocused: () => isFocused,
    addListener(_event: string, listener: () => void) {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
  } as unknown as ContextType<typeof NavigationContext>;

  renderHook(() => useNews(onReceived), {
    wrapper: ({ children }) => <NavigationContext value={navigation}>{children}</NavigationContext>,
  });
  const cover = () =>
    act(() => {
      isFocused = false;
      listeners.forEach((listener) => listener());
    });
  return { onReceived, cover };
}

const openContract = (hideNotification: boolean) =>
  open((onReceived) =>
    useJobContractNotificationWatcher({ contractId: 7, jobPostSlug: 'abc', hideNotification, onReceived }),
  );

const tell = (path: string) =>
  passesInAppNotificationFilters({
    request: { content: { data: { path } } },
  } as unknown as NotificationMessage);
const ABOUT_IT = '/job-contract-detail?jobPostSlug=abc&contractId=7';

beforeEach(() => void vi.useFakeTimers());

test.each([true, false])('news about what is on screen refresh it; hidden: %s', (isHidden) => {
  const { onReceived } = openContract(isHidden);
  expect(tell('/jobs/another')).toBe(true);
  expect(tell(ABOUT_IT)).toBe(!isHidden);
  expect(onReceived).not.toHaveBeenCalled(); // not while the notice is decided on
  vi.runAllTimers();
  expect(onReceived).toHaveBeenCalledTimes(1);
});

test('the member hears of a contract that another screen covers', () => {
  const { onReceived, cover } = openContract(true);
  cover();
  expect(tell(ABOUT_IT)).toBe(true);
  vi.runAllTimers();
  expect(onReceived).not.toHaveBeenCalled();
});

test.each([
  { what: 'a page', openIt: () => openContract(true) },
  {
    what: 'a list',
    openIt: () => open((onNews) => useRefreshOnNews({ viewerId: null, about: 'jobs' }, onNews)),
  },
])('what $what missed before the app listened for news shows as soon as it does', ({ openIt }) => {
  const { onReceived, cover } = openIt();
  reportOpening(false);
  expect(onReceived).toHaveBeenCalledTimes(1);
  cover();
  reportOpening(false);
  expect(onReceived).toHaveBeenCalledTimes(1);
});
