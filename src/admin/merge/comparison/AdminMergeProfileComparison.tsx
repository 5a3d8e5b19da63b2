import { View } from 'react-native';

import type { ProfileDupeReport } from '@/features/profile/profileDupe';
import { useTheme } from '@/ui/theme/themes';

import type { MergeComparison } from '../mergeComparison';
import {
  AddedByCell,
  CreatedCell,
  LastActiveCell,
  LoginMethodsCell,
  OrgsCell,
  PaymentCell,
  SubmissionsCell,
} from './accountCells';
import { ComparisonRow } from './ComparisonRow';
import { EmailsCell, InstagramCell, WebsiteCell } from './contactCells';
import { DigitalsCell, WorkCell } from './contentCells';
import {
  CityCell,
  HeadshotCell,
  KeptMark,
  NameCell,
  SlugAndId,
  SpecialtyCell,
  StatusCell,
} from './identityCells';
import { SharedCollaborators } from './SharedCollaborators';

type Factors = NonNullable<ProfileDupeReport['confidenceScoreFactors']>;

/** Whether a factor speaks against one person; one that was not judged does not. */
const isBelow = (name: keyof Factors, limit: number) => (report: ProfileDupeReport) =>
  (report.confidenceScoreFactors?.[name] ?? limit) < limit;
const hasReason = (reason: string) => (report: ProfileDupeReport) =>
  report.reasonsCantBeMerged.includes(reason);

const ROWS = [
  { label: 'Profile to keep', content: KeptMark, isHead: true },
  { label: 'Slug & ID', content: SlugAndId, isHead: true },
  { label: 'Headshot', content: HeadshotCell },
  { label: 'Name', content: NameCell, isMarked: isBelow('nameScore', 1) },
  { label: 'Status', content: StatusCell },
  { label: 'Instagram', content: InstagramCell, isMarked: isBelow('instagramScore', 0) },
  { label: 'City', content: CityCell, isMarked: isBelow('cityScore', 1) },
  { label: 'Specialty', content: SpecialtyCell, isMarked: isBelow('specialtyScore', 1) },
  { label: 'Submissions', content: SubmissionsCell, isMarked: hasReason('bothHaveFinishedSubmissions') },
  { label: 'Payment on file', content: PaymentCell, isMarked: hasReason('bothHavePaymentOnFile') },
  { label: 'Orgs', content: OrgsCell },
  { label: 'Emails', content: EmailsCell },
  { label: 'Website', content: WebsiteCell },
  { label: 'Last active', content: LastActiveCell },
  { label: 'Created', content: CreatedCell },
  { label: 'Added by', content: AddedByCell },
  { label: 'Login methods', content: LoginMethodsCell },
  { label: 'Overlapping collabs', content: SharedCollaborators, isOnTop: true },
  { label: 'Digitals', content: DigitalsCell, isOnTop: true },
  { label: 'Work', content: WorkCell, isOnTop: true },
];

/** Two profiles, fact by fact; what speaks against a merge stands out. */
export function AdminMergeProfileComparison(props: MergeComparison) {
  const { colors } = useTheme();
  const { report } = props;
  return (
    <View>
      {ROWS.map(({ label, content, isHead, isMarked, isOnTop }) => (
        <ComparisonRow
          {...props}
          bg={isHead ? colors.panel0 : report && isMarked?.(report) ? colors.warningBgLight : undefined}
          contentComponent={content}
          key={label}
          label={label}
          labelPosition={isOnTop ? 'top' : undefined}
        />
      ))}
    </View>
  );
}
