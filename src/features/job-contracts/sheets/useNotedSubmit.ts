import { useState } from 'react';

export interface NotedSubmit {
  readonly note: string;
  readonly setNote: (note: string) => void;
  readonly isBusy: boolean;
  readonly submit: () => void;
}

/** A step with a note. Whoever takes the step tells of its failure, and closes the sheet after a success. */
export function useNotedSubmit(onSubmit: (note: string | null) => Promise<void>): NotedSubmit {
  const [note, setNote] = useState('');
  const [isBusy, setIsBusy] = useState(false);

  const submit = () => {
    if (isBusy) return;
    setIsBusy(true);
    const end = () => setIsBusy(false);
    onSubmit(note.trim() || null).then(end, end);
  };
  return { note, setNote, isBusy, submit };
}
