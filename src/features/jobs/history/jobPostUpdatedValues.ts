import { getJobTimelineLabel } from '@/domain/jobs/jobOptions';
import type { UpdatedValues } from '@/domain/jobs/jobPost';
import { getJobTypeLabel } from '@/domain/jobs/jobPostTitle';

type Format = (value: unknown) => unknown;

const getText = (value: unknown) => (typeof value === 'string' ? value : '');
const getYesOrNo: Format = (value) => (value === true ? 'Yes' : 'No');
const count: Format = (value) => (Array.isArray(value) ? value.length : null);

/** The fields that members read about; a change of the payment shows as a payment. */
const FIELDS: readonly (readonly [field: string, label: string, format?: Format])[] = [
  ['specialtyName', 'Seeking'],
  ['maxAcceptedContracts', 'How many', (value) => (value === 1 ? 'one' : value || 'more than one')],
  ['jobType', 'For', (value) => getJobTypeLabel(getText(value))],
  ['timeline', 'Timeline', (value) => getJobTimelineLabel(getText(value))],
  ['targetLocationName', 'Location'],
  ['requiredCountryCode', 'Country', (value) => (value ? `${getText(value)} only` : null)],
  ['sensitiveContentInvolved', 'Sensitive Content', getYesOrNo],
  ['description', 'Description'],
  ['contentCategorySlugs', 'Genres'],
  ['attachmentFilenames', 'Attachments', count],
  ['preferGender', 'Gender'],
  ['preferHeightMinInches', 'Min Height (in)'],
  ['preferHeightMaxInches', 'Max Height (in)'],
  ['preferAgeMin', 'Min Age'],
  ['preferAgeMax', 'Max Age'],
  ['preferSkinTone', 'Skin Tone'],
  ['preferEyeColor', 'Eye Color'],
  ['preferHairColor', 'Hair Color'],
  ['preferOtherQualifications', 'Other Qualifications'],
  ['feeDescription', 'Fees'],
];

/** What changed in a post, under the labels that members know. */
export function getDisplayUpdatedValues(updatedValues: UpdatedValues): UpdatedValues {
  const rows = FIELDS.flatMap(([field, label, format = (value) => value]) => {
    const change = updatedValues[field];
    return change
      ? [[label, { oldValue: format(change.oldValue), newValue: format(change.newValue) }] as const]
      : [];
  });
  return Object.fromEntries(rows);
}
