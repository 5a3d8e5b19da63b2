import { composeAsync } from 'expo-mail-composer';
import { sendSMSAsync } from 'expo-sms';

import type { ComposerAnswer, Mail } from './composer.types';

/** Opens a new text message. Without recipients the member chooses who gets it. */
export async function composeTextMessage(
  message: string,
  recipients: readonly string[] = [],
): Promise<ComposerAnswer> {
  return (await sendSMSAsync([...recipients], message)).result;
}

/** Opens a new e-mail. Without recipients the member chooses who gets it. */
export async function composeMail({ subject, body, recipients = [] }: Mail): Promise<ComposerAnswer> {
  const { status } = await composeAsync({ subject, body, recipients: [...recipients] });
  return status === 'sent' || status === 'cancelled' ? status : 'unknown';
}
