import type { TextKey } from '@/core/texts/translations';
import type { Profile } from '@/domain/profile/profile';
import { isPhotographyBusiness, isTalentAgencySpecialty } from '@/domain/specialties/specialties';

interface Question {
  /** Under which the service keeps the answer. */
  readonly name: string;
  readonly label: TextKey;
  readonly hint?: TextKey;
  readonly placeholder?: TextKey;
}

/** Each kind of question is asked by a control of its own. */
export type BusinessQuestion = Question &
  (
    | { readonly kind: 'line'; readonly isAddress?: boolean }
    | { readonly kind: 'lines'; readonly minHeight: number }
    | { readonly kind: 'flag' }
    | {
        readonly kind: 'choice';
        /** Kept as they stand, in whatever language they were read. */
        readonly options: readonly string[];
        /** Shows as chosen until the member chooses; it is no answer. */
        readonly preselected?: string;
      }
  );

const yearsInBusiness: BusinessQuestion = {
  name: 'yearsInBusiness',
  label: 'yearsInBusiness',
  kind: 'choice',
  options: ['Less than 1 year', '1-3 years', '3+ years'],
};
const numEmployees: BusinessQuestion = {
  name: 'numEmployees',
  label: 'numberOfEmployees',
  kind: 'choice',
  options: ['1', '2-10', '11+'],
};
const marketingBudget: BusinessQuestion = {
  name: 'marketingBudget',
  label: 'marketingBudget',
  placeholder: 'estimatedMarketingBudget',
  kind: 'line',
};
const rosterSize: BusinessQuestion = {
  name: 'rosterSize',
  label: 'rosterSize',
  placeholder: 'peopleOnRoster',
  kind: 'line',
};
const additionalInfo: BusinessQuestion = {
  name: 'additionalInfo',
  label: 'anythingElseToKnow',
  placeholder: 'optionalAnswer',
  kind: 'lines',
  minHeight: 70,
};

const publisherQuestions: readonly BusinessQuestion[] = [
  { name: 'ownerName', label: 'ownerLegalName', placeholder: 'ownerLegalNamePlaceholder', kind: 'line' },
  { name: 'keepOwnerNamePrivate', label: 'keepInfoPrivate', kind: 'flag' },
  {
    name: 'ownerInstagram',
    label: 'ownerInstagram',
    placeholder: 'ownerInstagramPlaceholder',
    kind: 'line',
    isAddress: true,
  },
  {
    name: 'teamInfo',
    label: 'aboutYourTeam',
    hint: 'aboutYourTeamHint',
    placeholder: 'aboutYourTeamPlaceholder',
    kind: 'lines',
    minHeight: 150,
  },
  {
    name: 'examplePdfUrl',
    label: 'examplePdf',
    hint: 'examplePdfHint',
    placeholder: 'examplePdfPlaceholder',
    kind: 'line',
    isAddress: true,
  },
  {
    name: 'purchaseLinks',
    label: 'purchaseLinks',
    placeholder: 'purchaseLinksPlaceholder',
    kind: 'lines',
    minHeight: 100,
  },
  {
    name: 'publicationSize',
    label: 'publicationSizeQuestion',
    kind: 'choice',
    options: ['Small or just starting out', 'Medium-large independent', 'Mainstream brand'],
  },
  {
    name: 'numberOfPublishedIssues',
    label: 'publishedIssues',
    kind: 'choice',
    options: ['0', '1-5', 'More than 5', "This doesn't apply to me"],
  },
  {
    name: 'releaseSchedule',
    label: 'releaseSchedule',
    kind: 'choice',
    options: ['Monthly', 'Twice monthly', 'Quarterly', 'Twice annually', 'Annual', 'Other'],
  },
  {
    name: 'primaryDistributionMethod',
    label: 'distributionMethod',
    kind: 'choice',
    options: [
      'Bookstores / Newsstands',
      'Issuu',
      'Blurb',
      'Peecho',
      'Lulu xPress',
      'Magzter',
      'Website',
      'Instagram',
      'Other',
    ],
  },
  {
    name: 'underrepresentedVoices',
    label: 'underrepresentedVoices',
    kind: 'choice',
    options: ['Black-owned', 'Woman-owned', 'LGTBQ+ owned', 'Indigenous-owned', 'None of the above'],
    preselected: 'None of the above',
  },
  additionalInfo,
];

/** What our staff want to know of such an organisation. */
export function getBusinessQuestions({
  organizationAccountType: type,
  defaultSpecialtyName: specialtyName,
}: Pick<Profile, 'organizationAccountType' | 'defaultSpecialtyName'>): readonly BusinessQuestion[] {
  if (type === 'publisher') return publisherQuestions;
  if (type === 'agency') {
    const hasRoster = isTalentAgencySpecialty(specialtyName);
    return [yearsInBusiness, numEmployees, ...(hasRoster ? [rosterSize] : []), additionalInfo];
  }
  const advertises = type === 'brand' || (type === 'business' && !isPhotographyBusiness(type, specialtyName));
  return [yearsInBusiness, ...(advertises ? [marketingBudget] : []), numEmployees, additionalInfo];
}
