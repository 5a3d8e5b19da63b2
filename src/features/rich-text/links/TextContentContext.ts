import { createContext } from 'react';

interface TextContentContextValue {
  /** Called after a link of the text was followed. */
  readonly onPressLink: () => void;
}

/** For a view around a text that has to know when the member leaves by one of its links. */
export const TextContentContext = createContext<TextContentContextValue | null>(null);
