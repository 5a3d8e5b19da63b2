import { useEffect, useEffectEvent } from 'react';

import { isRecord } from '@/core/errors';
import { dropUnsent, getUnsent, keepUnsent } from '@/core/storage/unsent';
import { takeLostPick } from '@/platform/picker';
import type { PickedAsset } from '@/platform/picker.types';

const PICKING = 'picking';

let isPicking = false;

/** Remembers for which place the member is asked: the phone may end the app meanwhile, for want of memory. */
export async function pickFor<TPicked>(place: string, pick: () => Promise<TPicked>): Promise<TPicked> {
  keepUnsent(PICKING, { place, since: Date.now() });
  isPicking = true;
  try {
    return await pick();
  } finally {
    isPicking = false;
    dropUnsent(PICKING);
  }
}

/** Gives the place what was picked for it while the phone ended the app. */
export function useLostPick(place: string, take: (assets: readonly PickedAsset[]) => void) {
  const takeUp = useEffectEvent(async () => {
    const asked = getUnsent(PICKING);
    if (isPicking || !isRecord(asked) || asked.place !== place) return;
    dropUnsent(PICKING);
    const assets = await takeLostPick(Number(asked.since));
    if (assets) take(assets);
  });
  useEffect(() => void takeUp(), []);
}
