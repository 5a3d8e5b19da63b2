import { formatLongDate } from '@/core/texts/dates';
import type { Credit, Work } from '@/domain/works/work';

interface HeadingParams {
  readonly work: Work;
  readonly sortedCredits: readonly Credit[];
  /** The original poster's. */
  readonly opCredit: Credit | null;
}

/** Says whose work it is, and since when it is here. */
export function getWorkInfoHeading({ work, sortedCredits, opCredit }: HeadingParams) {
  const { blockStatus, dateMadePublic, dateCreated } = work;
  const holders = sortedCredits.filter(({ copyrightHolder }) => copyrightHolder);
  const isPosterAlone = holders.length === 1 && holders[0]!.id === opCredit?.id;

  const lines = [
    holders.length > 0 && !isPosterAlone
      ? `© ${holders.map(({ creditedProfile }) => creditedProfile.fullName).join(', ')}`
      : null,
    blockStatus ? null : formatLongDate(dateMadePublic ?? dateCreated),
  ];
  return {
    title: opCredit && !blockStatus ? `Posted by ${opCredit.creditedProfile.fullName}` : 'Photo',
    subtitle: lines.filter(Boolean).join('\n'),
  };
}
