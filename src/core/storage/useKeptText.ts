import { useState } from 'react';

import { getUnsentText } from './unsent';

interface KeptText {
  readonly text: string;
  readonly change: (text: string) => void;
  /** The service has it. */
  readonly forget: () => void;
}

/**
 * What is being written in a sheet. A sheet that was dragged away, or went with its screen, asked nothing: the text stands
 * there again when it is opened anew. Without a place it is not kept.
 */
export function useKeptText(place: string | null, startText = ''): KeptText {
  const unsent = place === null ? null : getUnsentText(place);
  const [text, setText] = useState(() => unsent?.get() || startText);
  return {
    text,
    change: (next) => {
      setText(next);
      unsent?.set(next);
    },
    forget: () => unsent?.set(''),
  };
}
