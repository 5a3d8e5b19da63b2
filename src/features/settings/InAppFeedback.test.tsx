import { act, waitFor } from '@testing-library/react';
import type { ContextType } from 'react';

import { getValue, setValue } from '@/core/storage/storage';
import { NotificationContext } from '@/member/news/NotificationProvider';
import { getInstallTime } from '@/platform/appRelease';

import { createSession } from '../../../test/members';
import { renderInApp } from '../../../test/renderInApp';
import { InAppFeedback } from './InAppFeedback';
import { requestReview } from './requestReview';

vi.mock('./requestReview', () => ({ requestReview: vi.fn() }));
vi.mock('@/platform/storeReview', () => ({ canRequestReview: () => true }));
vi.mock('@/platform/appRelease', async (importOriginal) => ({
  ...(await importOriginal<typeof import('@/platform/appRelease')>()),
  getInstallTime: vi.fn(),
}));

/** What the app's notices tell of themselves; only whether they are silenced counts here. */
const silence = (inAppNotificationsSilenced: boolean) =>
  ({ inAppNotificationsSilenced }) as ContextType<typeof NotificationContext>;

const KEY = 'pelgra__reviewCheck4';
beforeEach(() => localStorage.clear());

test.each([
  { level: 30, hours: 11, asked: 0 },
  { level: 30, hours: 13, asked: 1 },
  { level: 30, hours: 13, before: 5, asked: 0 },
  { level: 30, hours: null, asked: 0 },
  { level: 35, hours: 13, asked: 0 },
])('level $level after $hours hours, asked before: $before, is asked $asked times', async (given) => {
  const { level, hours, before, asked } = given;
  vi.mocked(requestReview).mockClear();
  vi.mocked(getInstallTime).mockResolvedValue(hours && Date.now() - hours * 3_600_000);
  if (before) await setValue(KEY, before);
  await act(
    async () => void renderInApp(<InAppFeedback />, { session: createSession({ securityLevel: level }) }),
  );
  expect(requestReview).toHaveBeenCalledTimes(asked);
  expect(Boolean(await getValue(KEY))).toBe(asked > 0 || Boolean(before));
});

test('notices that stop and go on while the question is considered don’t double it', async () => {
  vi.mocked(requestReview).mockClear();
  vi.mocked(getInstallTime).mockResolvedValue(1);
  const draw = (isSilenced: boolean) => (
    <NotificationContext value={silence(isSilenced)}>
      <InAppFeedback />
    </NotificationContext>
  );
  const { rerender } = renderInApp(draw(false));
  for (const isSilenced of [true, false]) rerender(draw(isSilenced));
  await waitFor(() => expect(requestReview).toHaveBeenCalled());
  await act(async () => {});
  expect(requestReview).toHaveBeenCalledOnce();
});
