/** Those who want to hear of something, each until it calls the function that `subscribe` gives. */
export function createListeners<Args extends readonly unknown[] = []>() {
  const listeners = new Set<(...args: Args) => void>();
  return {
    subscribe: (listener: (...args: Args) => void) => {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
    hasAny: () => listeners.size > 0,
    tell: (...args: Args) => listeners.forEach((listener) => listener(...args)),
  };
}
