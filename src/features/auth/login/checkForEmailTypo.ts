import { isOneSlipAway } from '@/core/texts/isOneSlipAway';
import { t } from '@/core/texts/translations';
import { showAlertDialog } from '@/ui/dialogs/alertDialogs';

const PROVIDERS = ['gmail', 'yahoo', 'hotmail', 'outlook', 'icloud', 'aol', 'live', 'msn'];

/** Those with addresses at many countries' domains. */
const WORLDWIDE = ['yahoo', 'hotmail', 'outlook'];

/** "fr", "co.uk", "com.br" */
const COUNTRY_ENDING = /^(com?\.)?[a-z]{2}$/;

/** No provider has addresses at ".co", ".cm" or ".om". */
const SLIP_OF_COM = /^(co|cm|om|.om|c.m|co.|ccom|coom|comm|cmo|ocm)$/;

/** Shorter names are one letter from those of many others, such as levi.com for live.com. */
const MIN_LENGTH = 5;

/** Asks the visitor about an address that looks mistyped. Gives the other address if they choose it. */
export async function checkForEmailTypo(email: string): Promise<string | null> {
  const [name, domain = ''] = email.split('@');
  const meant = findMeantDomain(domain.toLowerCase());
  if (!meant || meant === domain.toLowerCase()) return null;

  const suggestion = `${name}@${meant}`;
  const choice = await showAlertDialog({
    title: t('emailTypoTitle'),
    message: t('emailTypoMessage'),
    buttonLabel: suggestion,
    secondaryButtonLabel: email,
  });
  return choice === 'primary' ? suggestion : null;
}

/** A slip is in the name or in "com": what stands for a country stays, or it would be somebody else's address. */
function findMeantDomain(domain: string): string | null {
  const [name = '', ...rest] = domain.split('.');
  const provider = PROVIDERS.find((one) => one === name || isSlipOf(one, name));
  if (!provider) return null;
  const ending = rest.join('.').replace(SLIP_OF_COM, 'com');
  const isTheirs = ending === 'com' || (WORLDWIDE.includes(provider) && COUNTRY_ENDING.test(ending));
  return isTheirs ? `${provider}.${ending}` : null;
}

function isSlipOf(provider: string, name: string): boolean {
  if (provider.length < MIN_LENGTH) return false;
  const startsAlike = name.slice(0, 2).includes(provider[0]!); // "ymail", "email" and "mail" are others
  return startsAlike && (isOneSlipAway(name, provider) || sortLetters(name) === sortLetters(provider));
}

/** Alike for "icould" and "icloud". */
const sortLetters = (text: string) => text.split('').sort().join('');
