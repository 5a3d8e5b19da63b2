import { act } from '@testing-library/react';

import { getValue, setValue } from '@/core/storage/storage';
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
