import { renderHook, waitFor } from '@testing-library/react';

import * as storage from '@/platform/storage';

import { useABTest } from './useABTest';

const KEY = 'pelgraABTest__teamInvite';

async function getGroup(): Promise<string> {
  const { result } = renderHook(() => useABTest({ testId: 'teamInvite' }));
  await waitFor(() => expect(result.current).not.toBeNull());
  return result.current!;
}

test.each([
  { stored: null, chance: 0.49, group: 'control' },
  { stored: null, chance: 0.5, group: 'experimental' },
  { stored: '"experimental"', chance: 0, group: 'experimental' },
  { stored: '"of an older app"', chance: 0.9, group: 'experimental' },
])('a device that holds $stored is in the group "$group"', async ({ stored, chance, group }) => {
  await storage.removeItem(KEY);
  if (stored) await storage.setItem(KEY, stored);
  vi.spyOn(Math, 'random').mockReturnValue(chance);
  expect(await getGroup()).toBe(group);
  expect(await storage.getItem(KEY)).toBe(JSON.stringify(group));
});

test('a device that can keep nothing is in the first group', async () => {
  await storage.removeItem(KEY);
  vi.spyOn(Math, 'random').mockReturnValue(0.9);
  vi.spyOn(storage, 'setItem').mockRejectedValue(new Error('full'));
  expect(await getGroup()).toBe('control');
});
