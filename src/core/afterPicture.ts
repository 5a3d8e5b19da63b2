/** Runs a step when what is being drawn stands on the screen: that comes first. Gives what calls the step off. */
export function afterPicture(step: () => void): () => void {
  let timer: ReturnType<typeof setTimeout>;
  const frame = requestAnimationFrame(() => {
    timer = setTimeout(step);
  });
  return () => {
    cancelAnimationFrame(frame);
    clearTimeout(timer);
  };
}
