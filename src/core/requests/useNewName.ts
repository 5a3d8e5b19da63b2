import { useState } from 'react';

interface Answer {
  readonly asked: string;
  readonly name: string;
}

/** What a thing that is asked for by an old name is called by now, as far as its answers told; null while the name holds. */
export function useNewName(asked: string | null | undefined) {
  const [answer, setAnswer] = useState<Answer | null>(null);
  const newName = answer !== null && answer.asked === asked && answer.name !== asked ? answer.name : null;
  /** A late answer about something else only counts when it brings a new name. */
  const tellName = (latest: Answer) =>
    setAnswer((last) => (latest.asked !== latest.name || last?.asked === latest.asked ? latest : last));
  return [newName, tellName] as const;
}
