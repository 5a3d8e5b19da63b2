import { useEffect } from 'react';
import { AccessibilityInfo } from 'react-native';

/** Several parts of a screen may fail of one cause, and say the same. */
const REPEAT_MS = 1000;
let last = { text: '', at: -REPEAT_MS };

/** Has a screen reader say news that stand elsewhere on the screen. */
export function announce(text: string) {
  const at = performance.now();
  if (!text || (text === last.text && at - last.at < REPEAT_MS)) return;
  last = { text, at };
  AccessibilityInfo.announceForAccessibility(text);
}

/** How long something that can be pressed stays for a member who needs more time than others, in milliseconds. */
export const getTimeToAct = (usual: number): Promise<number> =>
  AccessibilityInfo.getRecommendedTimeoutMillis(usual);

/** For a view with the role "alert": Android itself does not hear of views that come. */
export function useAlertText(text: string) {
  useEffect(() => announce(text), [text]);
}
