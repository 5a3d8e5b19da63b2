import { createQueue } from '@/core/requests/createQueue';
import { getValue, removeValue, setValue } from '@/core/storage/storage';

const KEY = 'unsentPhotos';

// A late save must not bring back what was removed.
const inOrder = createQueue();

export function savePhotos(photos: unknown): Promise<void> {
  return inOrder(() => setValue(KEY, photos));
}

export function getSavedPhotos(): Promise<unknown> {
  return inOrder(() => getValue(KEY));
}

/** Nothing of a member's photos stays on the device once they are posted or given up, or the member is gone. */
export function removeSavedPhotos(): Promise<void> {
  return inOrder(() => removeValue(KEY)).catch((error: unknown) =>
    console.warn('Unable to remove unsent photos', error),
  );
}
