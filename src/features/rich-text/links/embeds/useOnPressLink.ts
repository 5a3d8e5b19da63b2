import { use } from 'react';

import { TextContentContext } from '../TextContentContext';

/** What a card's link calls once the member followed it. */
export function useOnPressLink(): (() => void) | undefined {
  return use(TextContentContext)?.onPressLink;
}
