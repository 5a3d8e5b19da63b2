import { setStringAsync } from 'expo-clipboard';

/** False when the system refuses the text. */
export function copyText(text: string): Promise<boolean> {
  return setStringAsync(text);
}
