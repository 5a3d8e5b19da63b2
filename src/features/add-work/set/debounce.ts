/** Calls `run` once for a burst of calls, with the last one's argument, when `wait` milliseconds passed after it. */
export function debounce<TArgument>(
  run: (argument: TArgument) => void,
  wait: number,
): (argument: TArgument) => void {
  let timer: ReturnType<typeof setTimeout> | undefined;
  return (argument) => {
    clearTimeout(timer);
    timer = setTimeout(run, wait, argument);
  };
}
