import { use, useState } from 'react';

import { useKeptText } from '@/core/storage/useKeptText';

import { ContractStepContext } from './ContractStep';

/** A step with a note. Whoever takes the step tells of its failure, and closes the sheet after a success. */
export function useNotedSubmit(onSubmit: (note: string | null) => Promise<void>) {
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
