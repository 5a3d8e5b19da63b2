import { View } from 'react-native';

import { formatLocaleDateTime } from '@/core/texts/dates';
import { t } from '@/core/texts/translations';
import { PendingLevel } from '@/core/vocabulary/enums';
import { getProfileRoute } from '@/navigation/routeHelpers';
import { TextLink } from '@/ui/navigation/Link';
import { useTheme } from '@/ui/theme/themes';

import { sumCounts } from '../../profiles/displays/submissionCounts';
import type { ColumnProps } from '../mergeComparison';
import { Fact } from './Fact';

/** Organisations submit nothing. */
export function SubmissionsCell({ adminInfo }: ColumnProps) {
  if (!adminInfo.submissionStats) return null;
  const { submissionStatusCounts: counts } = adminInfo.submissionStats;
  const unfinished = sumCounts(counts.filter(({ status }) => status === 'unfinished'));
  const finished = sumCounts(counts) - unfinished;
  if (!finished && !unfinished) return <Fact />;
  return (
    <View>
      <Fact>{t('finishedCount', { count: finished })}</Fact>
      <Fact>{t('unfinishedCount', { count: unfinished })}</Fact>
    </View>
  );
}

export function PaymentCell({ adminInfo }: ColumnProps) {
  return <Fact>{adminInfo.session.profile.admin?.stripeCustomerId ? 'Stripe' : null}</Fact>;
}

export function OrgsCell({ adminInfo }: ColumnProps) {
  const reps = adminInfo.session.detail.managedReps ?? [];
  if (reps.length === 0) return <Fact />;
  return reps.map(({ id, managedProfile, isOwner }) => (
    <ProfileName key={id} slug={managedProfile.slug}>
      {`${managedProfile.fullName}${isOwner ? ` (${t('owner').toLowerCase()})` : ''}`}
    </ProfileName>
  ));
}

export function LastActiveCell({ profile, adminInfo }: ColumnProps) {
  const date = adminInfo.session.account?.lastActiveDate;
  return <Fact>{date && profile.securityLevel >= PendingLevel ? formatLocaleDateTime(date) : null}</Fact>;
}

export function CreatedCell({ adminInfo }: ColumnProps) {
  const date = adminInfo.session.profile.admin?.dateCreated;
  return <Fact>{date ? formatLocaleDateTime(date) : null}</Fact>;
}

export function AddedByCell({ adminInfo: { addedBy } }: ColumnProps) {
  return addedBy ? <ProfileName slug={addedBy.slug}>{addedBy.fullName}</ProfileName> : <Fact />;
}

export function LoginMethodsCell({ profile, adminInfo }: ColumnProps) {
  const { account } = adminInfo.session;
  const methods = [
    profile.securityLevel >= PendingLevel && t('email'),
    account?.facebookAuthorized && t('facebook'),
    account?.appleAuthorized && t('apple'),
    account?.googleAuthorized && t('google'),
  ].filter((method) => typeof method === 'string');
  return <Fact>{methods.join('\n')}</Fact>;
}

interface ProfileNameProps {
  readonly slug: string;
  readonly children: string;
}

export function ProfileName({ slug, children }: ProfileNameProps) {
  const { colors } = useTheme();
  return (
    <TextLink {...getProfileRoute(slug)} color={colors.fg} size={15} textDecoration="underline">
      {children}
    </TextLink>
  );
}
