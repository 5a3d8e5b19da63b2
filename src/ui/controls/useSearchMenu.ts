import { useEffect, useRef, useState } from 'react';

import { useLatestRef } from '@/core/useLatestRef';

import { BLUR_DELAY, TYPING_REST, useLater } from './useLater';

interface SearchMenuOptions {
  /** Whether the menu is open; the owner decides. */
  readonly open: boolean;
  readonly onChangeOpen: (open: boolean) => void;
  readonly text: string;
  readonly search: (text: string) => void;
}

/** When the menu of a search box opens and closes, and when it searches for what. */
export function useSearchMenu({ open, onChangeOpen, text, search }: SearchMenuOptions) {
  const leave = useLater();
  const isTouchedRef = useRef(false);
  const [isDone, end] = useMenuEnd(open);
  useSearchOnChange({ open, text, search });

  return {
    isShown: open && !isDone,
    /** Hides it, even if the owner leaves it open, until it is opened anew. */
    end,

    handleFocus: () => {
      leave.drop();
      isTouchedRef.current = false;
      onChangeOpen(true);
    },
    handleBlur: () => {
      leave.run(() => {
        // In a browser the press on a row takes the focus before it is complete.
        if (!isTouchedRef.current) onChangeOpen(false);
      }, BLUR_DELAY);
    },
    /** For the menu to call as soon as a finger is on it. */
    handleTouch: () => {
      isTouchedRef.current = true;
    },
  };
}

function useMenuEnd(open: boolean): [isDone: boolean, end: () => void] {
  const [wasOpen, setWasOpen] = useState(open);
  const [isDone, setIsDone] = useState(false);
  if (open !== wasOpen) {
    setWasOpen(open);
    if (open) setIsDone(false);
  }
  return [isDone, () => setIsDone(true)];
}

/** Searches at once when the menu opens; while it is open, only when the typing rests. */
function useSearchOnChange({ open, text, search }: Omit<SearchMenuOptions, 'onChangeOpen'>) {
  const searchRef = useLatestRef(search);
  const wasOpenRef = useRef(false);

  useEffect(() => {
    const isOpening = open && !wasOpenRef.current;
    wasOpenRef.current = open;
    if (isOpening) searchRef.current(text);
    if (!open || isOpening) return undefined;
    const timer = setTimeout(() => searchRef.current(text), TYPING_REST);
    return () => clearTimeout(timer);
  }, [open, text, searchRef]);
}
