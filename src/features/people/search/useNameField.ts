import { useState } from 'react';

import { BLUR_DELAY, isElsewhere, TYPING_REST, useLater } from '@/ui/controls/useLater';

/** The text of a field that searches once its member pauses, and whether its menu is open. */
export function useNameField() {
  const [text, setText] = useState('');
  const [searchedText, setSearchedText] = useState('');
  const [isOpen, setIsOpen] = useState(false);
  const [isFocused, setIsFocused] = useState(false);
  const search = useLater();
  const leave = useLater();

  return {
    text,
    searchedText,
    isOpen,
    isFocused,

    changeText(typed: string) {
      setText(typed);
      setIsOpen(true);
      search.run(() => setSearchedText(typed), TYPING_REST);
    },
    searchNow() {
      search.run(() => setSearchedText(text), 0);
    },
    /** Puts back what could not be taken. */
    restore(lost: string) {
      setText((newer) => newer || lost);
      setSearchedText((newer) => newer || lost);
    },
    clear() {
      search.drop();
      setText('');
      setSearchedText('');
      setIsOpen(false);
    },

    focus() {
      leave.drop();
      setIsFocused(true);
      if (text) setIsOpen(true);
    },
    blur() {
      leave.run(() => {
        setIsFocused(false);
        if (isElsewhere()) setIsOpen(false);
      }, BLUR_DELAY);
    },
  };
}
