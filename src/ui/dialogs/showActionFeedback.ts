import type { ReactNode } from 'react';

import { randomUuid } from '@/platform/random';

const DEFAULT_DURATION = 3000;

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

export interface ActionFeedbackContextValue {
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
export function showActionFeedback({ duration = DEFAULT_DURATION, ...feedback }: ActionFeedback) {
  actionFeedbackContextValueRef.current?.addItem({ ...feedback, duration, id: randomUuid() });
}
