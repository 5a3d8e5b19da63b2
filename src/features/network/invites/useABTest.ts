import { useEffect, useState } from 'react';

import { getValue, setValue } from '@/core/storage/storage';

const GROUPS = ['control', 'experimental'] as const;

export type ABTestGroup = (typeof GROUPS)[number];

/** The group that this device is in, by chance, and stays in; null until it is known. */
export function useABTest({ testId }: { readonly testId: string }): ABTestGroup | null {
  const [group, setGroup] = useState<ABTestGroup | null>(null);
  useEffect(() => {
    if (group) return undefined;
    let isWanted = true;
    void getGroup(testId).then((found) => {
      if (isWanted) setGroup(found);
    });
    return () => {
      isWanted = false;
    };
  }, [group, testId]);
  return group;
}

async function getGroup(testId: string): Promise<ABTestGroup> {
  const key = `pelgraABTest__${testId}`;
  try {
    const stored = await getValue(key);
    const known = GROUPS.find((group) => group === stored);
    if (known) return known;
    const drawn = GROUPS[Math.floor(Math.random() * GROUPS.length)]!;
    await setValue(key, drawn);
    return drawn;
  } catch {
    return 'control';
  }
}
