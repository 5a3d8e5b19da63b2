import { getCleanName } from '@/domain/profile/profileNames';
import type { CreditsForDisplay } from '@/domain/works/workCredits';

interface CreditsTextParams extends Pick<
  CreditsForDisplay,
  'opCredit' | 'publicationCredit' | 'nonOpCredits'
> {
  /** Names the original poster also when it is the publication. */
  readonly showPublicationAsOp: boolean;
}

/** Who posted a work, and how many others made it: "Ana Prado +3". */
export function getCreditsText(params: CreditsTextParams): string | null {
  const { opCredit, publicationCredit, nonOpCredits, showPublicationAsOp } = params;
  if (!opCredit) return null;
  const { fullName, defaultSpecialtyName } = opCredit.creditedProfile;
  const isNamed = showPublicationAsOp || opCredit.id !== publicationCredit?.id;
  const name = isNamed ? getCleanName(fullName, defaultSpecialtyName) : '';
  const count = nonOpCredits.filter(({ id }) => id !== publicationCredit?.id).length;
  return [name, count > 0 ? `+${count}` : ''].filter(Boolean).join(' ');
}
