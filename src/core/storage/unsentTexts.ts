import { useSyncExternalStore } from 'react';

/** What members have written and not sent, while the app runs. */
const texts = new Map<string, string>();
const listeners = new Set<() => void>();

export interface UnsentText {
  readonly get: () => string;
  readonly set: (text: string) => void;
}

/** The unsent text of one member, for one place: whoever logs in next on the device does not see it. */
export function getUnsentText(memberSlug: string, place: string): UnsentText {
  const key = `${memberSlug} ${place}`;
  return {
    get: () => texts.get(key) ?? '',
    set(text) {
      if (text) texts.set(key, text);
      else texts.delete(key);
      for (const listener of listeners) listener();
    },
  };
}

/** The text as it is now, or what `select` takes from it; it may also change while the view only watches. */
export function useUnsentText({ get }: Pick<UnsentText, 'get'>): string;
export function useUnsentText<T>({ get }: Pick<UnsentText, 'get'>, select: (text: string) => T): T;
export function useUnsentText(
  { get }: Pick<UnsentText, 'get'>,
  select: (text: string) => unknown = (text) => text,
): unknown {
  return useSyncExternalStore(subscribe, () => select(get()));
}

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}
