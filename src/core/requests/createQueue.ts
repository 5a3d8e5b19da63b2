/** Runs tasks one after another, in the order they came; a failed one does not hold up the next. */
export function createQueue() {
  let last: Promise<unknown> = Promise.resolve();

  return function inOrder<TResult>(task: () => TResult | Promise<TResult>): Promise<TResult> {
    const result = last.then(task);
    last = result.catch(() => undefined); // the caller hears of it
    return result;
  };
}
