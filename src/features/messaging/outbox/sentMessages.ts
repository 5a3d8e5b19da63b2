const listeners = new Set<() => void>();

/** Tells when a message of the member has arrived, which may be after they left its conversation. */
export function subscribeToSentMessages(listener: () => void): () => void {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}

export function reportSentMessage() {
  listeners.forEach((tell) => tell());
}
