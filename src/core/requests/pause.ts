type Subscribe = (listener: () => void) => () => void;

/** Waits before another try. One of the events may end it early; tells whether it did. */
export function pause(milliseconds: number, ...events: readonly Subscribe[]): Promise<boolean> {
  return new Promise((resolve) => {
    const end = (isEarly: boolean) => {
      clearTimeout(timer);
      subscriptions.forEach((unsubscribe) => unsubscribe());
      resolve(isEarly);
    };
    const timer = setTimeout(() => end(false), milliseconds);
    const subscriptions = events.map((subscribe) => subscribe(() => end(true)));
  });
}
