const PATIENCE_MS = 5000;

/** Waits for what the member can also do without. Undefined when it takes too long; what comes later is lost. */
export async function waitAtMost<TValue>(
  promise: Promise<TValue>,
  patience = PATIENCE_MS,
): Promise<TValue | undefined> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const giveUp = new Promise<undefined>((resolve) => {
    timer = setTimeout(() => resolve(undefined), patience);
  });
  try {
    return await Promise.race([promise, giveUp]);
  } finally {
    clearTimeout(timer);
  }
}
