import { useEffect, useState } from 'react';

import { getValue, setValue } from '@/core/storage/storage';

const STORAGE_KEY = 'shouldShowChatSafetyNotice';

/** Whether this device is still to show how to stay safe in chats, and how to remember that it did. */
export function useShouldShowSafetyNotice({
  isJobChat,
}: {
  readonly isJobChat: boolean;
}): [show: boolean | null, hide: () => void] {
  const [show, setShow] = useState<boolean | null>(isJobChat ? false : null);

  const isUnknown = show === null;
  useEffect(() => {
    if (!isUnknown) return undefined;
    let isCurrent = true;
    void readChoice().then((choice) => {
      if (isCurrent) setShow(choice);
    });
    return () => {
      isCurrent = false;
    };
  }, [isUnknown]);

  const hide = () => {
    setShow(false);
    setValue(STORAGE_KEY, false).catch((error: unknown) =>
      console.log('Error setting chat safety value', error),
    );
  };
  return [show, hide];
}

async function readChoice(): Promise<boolean> {
  try {
    return (await getValue(STORAGE_KEY)) !== false;
  } catch (error) {
    console.log('Error getting stored value for chat safety notice', error);
    return true;
  }
}
