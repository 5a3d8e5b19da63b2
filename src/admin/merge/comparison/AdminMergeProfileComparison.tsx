import { View } from 'react-native';

import { t } from '@/core/texts/translations';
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
  { label: t('keptProfile'), content: KeptMark, isHead: true },
  { label: t('slugAndId'), content: SlugAndId, isHead: true },
  { label: t('headshot'), content: HeadshotCell },
  { label: t('name'), content: NameCell, isMarked: isBelow('nameScore', 1) },
  { label: t('status'), content: StatusCell },
  { label: t('instagram'), content: InstagramCell, isMarked: isBelow('instagramScore', 0) },
  { label: t('city'), content: CityCell, isMarked: isBelow('cityScore', 1) },
  { label: t('specialty'), content: SpecialtyCell, isMarked: isBelow('specialtyScore', 1) },
  { label: t('submissions'), content: SubmissionsCell, isMarked: hasReason('bothHaveFinishedSubmissions') },
  { label: t('paymentOnFile'), content: PaymentCell, isMarked: hasReason('bothHavePaymentOnFile') },
  { label: t('mergeOrgs'), content: OrgsCell },
  { label: t('mergeEmails'), content: EmailsCell },
  { label: t('website'), content: WebsiteCell },
  { label: t('mergeLastActive'), content: LastActiveCell },
  { label: t('profileCreated'), content: CreatedCell },
  { label: t('addedBy'), content: AddedByCell },
  { label: t('loginMethods'), content: LoginMethodsCell },
  { label: t('overlappingCollabs'), content: SharedCollaborators, isOnTop: true },
  { label: t('digitals'), content: DigitalsCell, isOnTop: true },
  { label: t('workLabel'), content: WorkCell, isOnTop: true },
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
