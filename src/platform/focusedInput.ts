import { type HostInstance, TextInput } from 'react-native';

/** The text input that the member is writing in. */
export function getFocusedInput(): HostInstance | null {
  return TextInput.State.currentlyFocusedInput();
}
