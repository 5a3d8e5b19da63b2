import { useState } from 'react';

/** The text of a field that saves itself: it follows what is stored, unless the member has typed on since. */
export function useFollowedText(stored: string) {
  const [text, setText] = useState(stored);
  const [known, setKnown] = useState(stored);
  if (stored !== known) {
    setKnown(stored);
    if (text === known) setText(stored);
  }
  return [text, setText] as const;
}
