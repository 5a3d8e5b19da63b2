import { impactAsync, ImpactFeedbackStyle } from 'expo-haptics';

/** A light tap under the finger. Phones without the motor stay still. */
export function impact() {
  impactAsync(ImpactFeedbackStyle.Light).catch(() => {});
}
