import { impactAsync, ImpactFeedbackStyle, selectionAsync } from 'expo-haptics';

/** A light tap under the finger. Phones without the motor stay still. */
export function impact() {
  impactAsync(ImpactFeedbackStyle.Light).catch(() => {});
}

/** The faint tick of a choice that moves on. */
export function selectionTick() {
  selectionAsync().catch(() => {});
}
