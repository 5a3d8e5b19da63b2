const listeners = new Set<() => void>();

/** Tells when the channel of news is open again after it broke: what happened meanwhile nobody told. */
export function subscribeToReconnect(listener: () => void): () => void {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}

export function reportReconnect() {
  listeners.forEach((tell) => tell());
}
