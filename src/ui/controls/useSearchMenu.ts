import { useEffect, useRef, useState } from 'react';

import { useLatestRef } from '@/core/useLatestRef';

/** How long the text must rest before it is searched. */
const SEARCH_DELAY = 200;
/** Leaves a press the time to reach what it was meant for. */
const BLUR_DELAY = 50;

interface SearchMenuOptions {
  /** Whether the menu is open; the owner decides. */
  readonly open: boolean;
  readonly onChangeOpen: (open: boolean) => void;
  readonly text: string;
  readonly search: (text: string) => void;
}

/** When the menu of a search box opens and closes, and when it searches for what. */
export function useSearchMenu({ open, onChangeOpen, text, search }: SearchMenuOptions) {
  const closeTimerRef = useRef<ReturnType<typeof setTimeout>>(undefined);
  const isTouchedRef = useRef(false);
  const [isDone, end] = useMenuEnd(open);
  useSearchOnChange({ open, text, search });
  useEffect(() => () => clearTimeout(closeTimerRef.current), []);

  return {
    isShown: open && !isDone,
    /** Hides it, even if the owner leaves it open, until it is opened anew. */
    end,

    handleFocus: () => {
      clearTimeout(closeTimerRef.current);
      isTouchedRef.current = false;
      onChangeOpen(true);
    },
    handleBlur: () => {
      closeTimerRef.current = setTimeout(() => {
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
    const timer = setTimeout(() => searchRef.current(text), SEARCH_DELAY);
    return () => clearTimeout(timer);
  }, [open, text, searchRef]);
}
