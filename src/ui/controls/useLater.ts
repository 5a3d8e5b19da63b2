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
