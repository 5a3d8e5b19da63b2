import { useEffect, useRef } from 'react';

import { t } from '@/core/texts/translations';
import type { Message } from '@/domain/messages/conversation';
import type { Profile } from '@/domain/profile/profile';
import { announce } from '@/platform/announce';

/** Has a screen reader say what the other one writes while the chat is open; its messages come newest first. */
export function useSpokenMessages(messages: readonly Message[] | null, other: Profile | null) {
  const { id, fullName } = other ?? {};
  const heardRef = useRef<number | null>(null);
  useEffect(() => {
    if (!messages) return;
    const heard = heardRef.current;
    heardRef.current = messages[0]?.dateCreated ?? 0;
    if (heard === null) return;
    const news = messages.filter(({ dateCreated, profileId }) => dateCreated > heard && profileId === id);
    const words = news.map(({ body }) => body || t('attachments')).reverse();
    if (words.length > 0) announce(`${fullName}: ${words.join('. ')}`);
  }, [messages, id, fullName]);
}
