import { composeAsync } from 'expo-mail-composer';
import { sendSMSAsync } from 'expo-sms';

import type { Mail } from './composer.types';

/** Opens a new text message; the member chooses who gets it. */
export async function composeTextMessage(message: string): Promise<void> {
  await sendSMSAsync([], message);
}

/** Opens a new e-mail; the member chooses who gets it. */
export async function composeMail({ subject, body }: Mail): Promise<void> {
  await composeAsync({ subject, body });
}
