import type { ReactNode } from 'react';

import { tellIfMemberStays } from '@/core/session/sessionEnd';
import { randomUuid } from '@/platform/random';

const SHORTEST_MS = 3000;
const LONGEST_MS = 8000;
const READING_MS_PER_LETTER = 70;

export interface ActionFeedback {
  readonly type: 'info' | 'error';
  readonly message: ReactNode;
  /** In milliseconds. */
  readonly duration?: number;
  /** Takes the action back; the toast offers it. */
  readonly undo?: () => unknown;
}

export interface FeedbackItem extends ActionFeedback {
  readonly id: string;
  readonly duration: number;
}

interface ActionFeedbackContextValue {
  readonly items: readonly FeedbackItem[];
  readonly addItem: (item: FeedbackItem) => void;
  readonly removeItem: (id: string) => void;
  readonly undo: (id: string) => unknown;
}

/** The mounted host; through it toasts are shown from any code. */
export const actionFeedbackContextValueRef: { current: ActionFeedbackContextValue | null } = {
  current: null,
};

/** Tells the member that something is done. Without a host, as while the app loads, it tells nothing. */
export function showActionFeedback(feedback: ActionFeedback) {
  const duration = feedback.duration ?? getReadingTime(feedback.message);
  const item = { ...feedback, duration, id: randomUuid() };
  tellIfMemberStays(() => actionFeedbackContextValueRef.current?.addItem(item));
}

function getReadingTime(message: ReactNode): number {
  const time = typeof message === 'string' ? message.length * READING_MS_PER_LETTER : 0;
  return Math.min(LONGEST_MS, Math.max(SHORTEST_MS, time));
}
