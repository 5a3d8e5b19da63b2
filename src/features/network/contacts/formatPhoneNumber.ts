/** How each country writes its numbers: each digit takes so many, and the star the rest. */
const COUNTRIES = [
  { region: 'US', code: '+1', form: '(3) 3-*' },
  { region: 'RU', code: '+7', form: '3 3-2-*' },
  { region: 'IN', code: '+91', form: '5 *' },
  { region: 'IT', code: '+39', form: '3 *' },
  { region: 'CA', code: '+1', form: '(3) 3-*' },
  { region: 'GB', code: '+44', form: '4 *' },
  { region: 'DE', code: '+49', form: '3 *' },
  { region: 'FR', code: '+33', form: '3 *' },
  { region: 'PL', code: '+48', form: '3 *' },
  { region: 'ES', code: '+34', form: '3 *' },
  { region: 'AU', code: '+61', form: '3 *' },
  { region: 'NL', code: '+31', form: '2 4 *' },
] as const;

/** A number for reading; at home it needs no country code. */
export function formatPhoneNumber(phoneNumber: string, regionCode: string | null): string {
  const country = COUNTRIES.find(({ code }) => phoneNumber.startsWith(code));
  if (!country) return phoneNumber;

  const { code, form } = country;
  const digits = phoneNumber.slice(code.length);
  const isLondon = code === '+44' && digits.startsWith('20');
  const national = fill(isLondon ? '3 *' : form, digits);
  const isAtHome = COUNTRIES.some((home) => home.region === regionCode && home.code === code);
  return isAtHome ? national : `${code} ${national}`;
}

function fill(form: string, digits: string): string {
  let start = 0;
  return form.replace(/[\d*]/g, (size) => {
    const end = size === '*' ? digits.length : start + Number(size);
    const group = digits.slice(start, end);
    start = end;
    return group;
  });
}
