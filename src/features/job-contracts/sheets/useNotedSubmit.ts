import { use, useState } from 'react';

import { useKeptText } from '@/core/storage/useKeptText';

import { ContractStepContext } from './ContractStep';

interface NotedSubmit {
  readonly note: string;
  readonly setNote: (note: string) => void;
  readonly isBusy: boolean;
  /** The step can't be taken now. */
  readonly isOff: boolean;
  /** What the other side did meanwhile. */
  readonly news: string | null;
  readonly submit: () => void;
}

/** A step with a note. Whoever takes the step tells of its failure, and closes the sheet after a success. */
export function useNotedSubmit(onSubmit: (note: string | null) => Promise<void>): NotedSubmit {
  const { news, isOff, notePlace } = use(ContractStepContext);
  const { text: note, change: setNote } = useKeptText(notePlace);
  const [isBusy, setIsBusy] = useState(false);

  const submit = () => {
    if (isBusy || isOff) return;
    setIsBusy(true);
    const end = () => setIsBusy(false);
    onSubmit(note.trim() || null).then(end, end);
  };
  return {
    note,
    setNote,
    isBusy,
    isOff,
    news: isBusy ? null : news, // it may be the member's own step
    submit,
  };
}
