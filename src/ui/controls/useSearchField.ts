import { type SetStateAction, useEffect, useEffectEvent, useRef, useState } from 'react';

import { getFocusedInput } from '@/platform/focusedInput';

import { useLater } from './useLater';
import { useRested } from './useRested';

/** Leaves a press the time to reach what it was meant for. */
const BLUR_DELAY = 50;

interface SearchFieldOptions {
  readonly initialText?: string;
  /** How long typing rests before it is searched. */
  readonly pause?: number;
  /** Called when the menu opens, and for each new text while it is open. */
  readonly search?: (text: string) => void;
  /** Given by an owner who opens and closes the menu. */
  readonly open?: boolean;
  readonly onChangeOpen?: (open: boolean) => void;
}

/** What stands typed in a search field, what of it is searched for, and whether the menu with what was found is open. */
export function useSearchField(options: SearchFieldOptions = {}) {
  const { initialText = '', pause = 200, search, open = false, onChangeOpen } = options;
  const [text, setText] = useState(initialText);
  const [searchedText, setSearchedText] = useRested(text, pause);
  const [isFocused, setIsFocused] = useState(false);
  const [isOpen, setIsOpen] = useState(open);
  const [wasOpen, setWasOpen] = useState(open);
  const isMenuTouchedRef = useRef(false);
  const leaving = useLater();
  const changeOpen = onChangeOpen ?? setIsOpen;

  if (open !== wasOpen) {
    setWasOpen(open);
    setIsOpen(open);
  }

  const searchOnce = useEffectEvent(() => {
    // Typing opens a menu, too: its pause comes first.
    if (isOpen && text === searchedText) search?.(text);
  });
  useEffect(() => searchOnce(), [isOpen, searchedText]);

  return {
    text,
    searchedText,
    /** Until a moment after the member left. */
    isFocused,
    isOpen,
    /** What is closed here stays so until its owner opens it anew. */
    setIsOpen,

    /** For what the member types. */
    changeText: (typed: string) => {
      setText(typed);
      if (pause === 0) setSearchedText(typed);
      if (!onChangeOpen) setIsOpen(true);
    },
    /** For a text that is searched without a pause. */
    putText: (next: SetStateAction<string>) => {
      setText(next);
      setSearchedText(next);
    },

    focus: (opens = true) => {
      leaving.drop();
      isMenuTouchedRef.current = false;
      setIsFocused(true);
      if (opens) changeOpen(true);
    },
    blur: () => {
      leaving.run(() => {
        setIsFocused(false);
        // A menu of the field's own stays while only the keyboard goes: a scroll view may take the first tap on a row for
        // that. An owner's goes too, unless a press on a row, which takes the focus in a browser, is still to be completed.
        if (onChangeOpen ? !isMenuTouchedRef.current : getFocusedInput()) changeOpen(false);
      }, BLUR_DELAY);
    },
    /** The menu's `onStartShouldSetResponderCapture`: tells of each touch, and leaves it to the rows. */
    touchMenu: () => {
      isMenuTouchedRef.current = true;
      return false;
    },
  };
}
