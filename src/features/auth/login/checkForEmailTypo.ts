import { t } from '@/core/texts/translations';
import { jaroWinklerDistance } from '@/domain/profile/jaroWinklerDistance';
import { showAlertDialog } from '@/ui/dialogs/alertDialogs';

/** No two of these are so alike that one would be taken for a slip of the other. */
export const MAIL_DOMAINS = [
  'gmail.com',
  'yahoo.com',
  'hotmail.com',
  'outlook.com',
  'icloud.com',
  'aol.com',
  'live.com',
  'msn.com',
];

export const TYPO_SIMILARITY = 0.9;

/** Asks the visitor about an address that looks mistyped. Gives the other address if they choose it. */
export async function checkForEmailTypo(email: string): Promise<string | null> {
  const [name, domain] = email.split('@');
  const meant = MAIL_DOMAINS.find(
    (one) => domain && one !== domain && jaroWinklerDistance(one, domain) > TYPO_SIMILARITY,
  );
  if (!meant) return null;

  const suggestion = `${name}@${meant}`;
  const choice = await showAlertDialog({
    title: t('emailTypoTitle'),
    message: t('emailTypoMessage'),
    buttonLabel: suggestion,
    secondaryButtonLabel: email,
  });
  return choice === 'primary' ? suggestion : null;
}
