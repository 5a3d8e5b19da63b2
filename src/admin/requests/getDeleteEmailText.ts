const GAP = ' '.repeat(4);

/** What we write to somebody whose profile is gone, unless staff say it otherwise. */
export function getDeleteEmailText(fullName: string): string {
  const [firstName] = fullName.split(' ');
  return [
    `Hi ${firstName || fullName},`,
    '',
    'As requested, your public Pelgra profile has been removed.',
    GAP,
    'If you had submissions or payment transactions with publishers on our platform, some of that information must be retained for record-keeping purposes. This information is kept private.',
    GAP,
    'Please keep in mind that while Pelgra removes your account immediately, it can take several weeks for Google and other search engines to update their search indexes to reflect the change.',
    '',
    'Best,',
    'Pelgra Support',
  ].join('\n');
}
