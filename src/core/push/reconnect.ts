type OpeningListener = (isAgain: boolean) => void;

const listeners = new Set<OpeningListener>();

/** Tells when the channel of news opens, or is open again after it broke: what happened before nobody told. */
export function subscribeToOpening(listener: OpeningListener): () => void {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}

export function reportOpening(isAgain: boolean) {
  listeners.forEach((tell) => tell(isAgain));
}
