import { useEffect, useRef, useState } from 'react';

import { getFocusedInput } from '@/platform/focusedInput';

const PAUSE_MS = 200;
const BLUR_MS = 50;

type Timer = ReturnType<typeof setTimeout>;

/** The text of a field that searches once its member pauses, and whether its menu is open. */
export function useNameField() {
  const [text, setText] = useState('');
  const [searchedText, setSearchedText] = useState('');
  const [isOpen, setIsOpen] = useState(false);
  const [isFocused, setIsFocused] = useState(false);
  const pauseRef = useRef<Timer>(undefined);
  const blurRef = useRef<Timer>(undefined);

  useEffect(
    () => () => {
      clearTimeout(pauseRef.current);
      clearTimeout(blurRef.current);
    },
    [],
  );

  const search = (searched: string, delay: number) => {
    clearTimeout(pauseRef.current);
    pauseRef.current = setTimeout(() => setSearchedText(searched), delay);
  };

  return {
    text,
    searchedText,
    isOpen,
    isFocused,

    changeText(typed: string) {
      setText(typed);
      setIsOpen(true);
      search(typed, PAUSE_MS);
    },
    searchNow() {
      search(text, 0);
    },
    /** Puts back what could not be taken. */
    restore(lost: string) {
      setText((newer) => newer || lost);
      setSearchedText((newer) => newer || lost);
    },
    clear() {
      clearTimeout(pauseRef.current);
      setText('');
      setSearchedText('');
      setIsOpen(false);
    },

    focus() {
      clearTimeout(blurRef.current);
      setIsFocused(true);
      if (text) setIsOpen(true);
    },
    blur() {
      blurRef.current = setTimeout(() => {
        setIsFocused(false);
        // The menu stays while only the keyboard goes: a scroll view may take the first tap on a row for that.
        if (getFocusedInput()) setIsOpen(false);
      }, BLUR_MS);
    },
  };
}
