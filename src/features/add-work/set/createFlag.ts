export interface Flag {
  readonly set: (task: unknown, isOn: boolean) => void;
  readonly has: (task: unknown) => boolean;
  readonly some: (isMeant: (task: unknown) => boolean) => boolean;
}

/** On while any of several tasks wants it; tells each change. */
export function createFlag(onChange: (isOn: boolean) => void): Flag {
  const tasks = new Set();
  return {
    set(task, isOn) {
      const wasOn = tasks.size > 0;
      if (isOn) tasks.add(task);
      else tasks.delete(task);
      if (tasks.size > 0 !== wasOn) onChange(!wasOn);
    },
    has: (task) => tasks.has(task),
    some: (isMeant) => [...tasks].some(isMeant),
  };
}
