import { act, renderHook } from '@testing-library/react';

import { setValue } from '@/core/storage/storage';

import {
  FeatureFlagProvider,
  parseFeatureFlags,
  useFeatureFlag,
  useFeatureFlagContext,
} from './featureFlags';

const settle = () => act(async () => new Promise((resolve) => setTimeout(resolve)));

test('flags are the truth of what is stored', () => {
  const off = { experimentalFeeds: false, issuesEditorials: false };
  expect([null, 'yes', {}].map(parseFeatureFlags)).toEqual([off, off, off]);
  expect(parseFeatureFlags({ experimentalFeeds: 1, other: true })).toEqual({
    ...off,
    experimentalFeeds: true,
  });
});

test('a flag switched on works at once and after a restart', async () => {
  await setValue('pelgraFeatureFlags', { issuesEditorials: true });
  const { result } = renderHook(useFeatureFlagContext, { wrapper: FeatureFlagProvider });
  await settle();
  expect(result.current.featureFlags).toEqual({ experimentalFeeds: false, issuesEditorials: true });

  act(() => result.current.setFeatureFlag('experimentalFeeds', true));
  expect(result.current.featureFlags).toEqual({ experimentalFeeds: true, issuesEditorials: true });
  await settle();

  const restarted = renderHook(() => useFeatureFlag('experimentalFeeds'), { wrapper: FeatureFlagProvider });
  await settle();
  expect(restarted.result.current).toBe(true);
});
