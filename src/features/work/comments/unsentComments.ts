import { useSyncExternalStore } from 'react';

/** What members have written and not sent, while the app runs. */
const texts = new Map<string, string>();
const listeners = new Set<() => void>();

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}

export interface UnsentComment {
  readonly get: () => string;
  readonly set: (text: string) => void;
}

/** The unsent text of one member, for one work: whoever logs in next on the device does not see it. */
export function getUnsentComment(memberSlug: string, workSlug: string): UnsentComment {
  const key = `${memberSlug} ${workSlug}`;
  return {
    get: () => texts.get(key) ?? '',
    set: (text) => {
      if (text) texts.set(key, text);
      else texts.delete(key);
      for (const listener of listeners) listener();
    },
  };
}

/** The text as it is now; it may also change while the view only watches. */
export function useUnsentText({ get }: UnsentComment): string {
  return useSyncExternalStore(subscribe, get);
}
