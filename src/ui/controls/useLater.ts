import { useEffect, useState } from 'react';

/** Does one thing in a moment: another one takes its place, and none outlasts the view. */
export function useLater() {
  const [later] = useState(() => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    const drop = () => clearTimeout(timer);
    return {
      drop,
      run(task: () => void, delay: number) {
        drop();
        timer = setTimeout(task, delay);
      },
    };
  });
  useEffect(() => later.drop, [later]);
  return later;
}

/** Whether so many milliseconds have passed since the view was first drawn. */
export function useIsLater(delay: number): boolean {
  const [isLater, setIsLater] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsLater(true), delay);
    return () => clearTimeout(timer);
  }, [delay]);
  return isLater;
}
