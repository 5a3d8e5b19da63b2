import type { FieldRules } from '@/ui/controls/fieldRules';

import { isPublicationTypeIssue, type Publication } from '../publication';

type Kind = Pick<Publication, 'publicationType'>;

export interface PublicationAnswers extends Kind, Partial<Pick<Publication, 'publicationUrl' | 'viewUrl'>> {
  /** A chosen day is a text. */
  readonly releaseDate?: string | number | null;
}

const isIssue = ({ publicationType }: Kind) => isPublicationTypeIssue(publicationType);

/** What else is asked about each kind of publication. Its page shows all of it, whatever the kind. */
export const publicationFields: FieldRules<PublicationAnswers, Kind> = {
  publicationUrl: { when: isIssue, stays: true },
  viewUrl: { when: (kind) => isIssue(kind) || kind.publicationType === 'website', stays: true },
  releaseDate: { when: isIssue, stays: true },
};
