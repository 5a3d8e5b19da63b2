import { useEffect, useState } from 'react';

/** As long as one needs to see that something new stands there. */
const NOTICE_MS = 1000;

interface ChangeBelow {
  /** It is no longer what it was when the sheet opened: the sheet says what is new. */
  readonly hasChanged: boolean;
  /** It has just changed: a press may be meant for what stood there before, and agrees to nothing. */
  readonly isUnread: boolean;
}

/**
 * For a sheet in which a member agrees to something that others may change meanwhile. The sheet stays, with what was
 * typed in it.
 */
export function useChangeBelow(subject: string): ChangeBelow {
  const [firstSubject] = useState(subject);
  const [readSubject, setReadSubject] = useState(subject);
  useEffect(() => {
    const timer = setTimeout(() => setReadSubject(subject), NOTICE_MS);
    return () => clearTimeout(timer);
  }, [subject]);
  return { hasChanged: subject !== firstSubject, isUnread: subject !== readSubject };
}
