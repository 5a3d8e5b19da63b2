import type { ComposerAnswer, Mail } from './composer.types';
import { openAddress } from './links';

declare global {
  /** Browser tests say here how the member leaves the next messages; else they send them. */
  var pelgraComposerAnswer: ComposerAnswer | undefined;
}

export async function composeTextMessage(
  message: string,
  recipients: readonly string[] = [],
): Promise<ComposerAnswer> {
  return open(`sms:${recipients.map(encodeURIComponent).join()}?body=${encodeURIComponent(message)}`);
}

export async function composeMail({ subject, body, recipients = [] }: Mail): Promise<ComposerAnswer> {
  const words = `subject=${encodeURIComponent(subject)}&body=${encodeURIComponent(body)}`;
  return open(`mailto:${recipients.map(encodeURIComponent).join()}?${words}`);
}

async function open(address: string): Promise<ComposerAnswer> {
  await openAddress(address);
  return globalThis.pelgraComposerAnswer ?? 'sent';
}
