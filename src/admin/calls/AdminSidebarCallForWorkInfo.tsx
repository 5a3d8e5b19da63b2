import { type Ref, useImperativeHandle } from 'react';
import { StyleSheet, View } from 'react-native';

import { useLoggedInSession } from '@/core/session/SessionProvider';
import { formatLocaleDateTime } from '@/core/texts/dates';
import { t } from '@/core/texts/translations';
import { useAsTimePasses } from '@/core/texts/useAsTimePasses';
import { isCategoryClosed } from '@/domain/calls/callRules';
import type { SubmissionCategory } from '@/domain/calls/submissionCategory';
import type { Profile } from '@/domain/profile/profile';
import { useProfileAccountFetcher } from '@/domain/profile/useProfileAccountFetcher';

import { AdminSidebarMetadata } from '../kit/AdminSidebarMetadata';
import { AdminTagsDisplay } from '../profiles/displays/AdminTagsDisplay';
import { OrgPrimaryContactInfo } from '../profiles/organisation/OrgPrimaryContactInfo';
import { RepsDisplay } from '../profiles/organisation/RepsDisplay';
import type { DetailsHandle } from '../profiles/sidebar/useDetailsRefresh';
import { ClosedIndicator, DraftIndicator, SponsoredIndicator } from './callIndicators';
import { useCallForWorkSponsoredListingsFetcher } from './sponsored/useCallForWorkSponsoredListingsFetcher';

interface AdminSidebarCallForWorkInfoProps {
  readonly org: Profile;
  readonly category: SubmissionCategory;
  readonly ref?: Ref<DetailsHandle>;
}

/** How a call stands, and who is behind it. */
export function AdminSidebarCallForWorkInfo({ org, category, ref }: AdminSidebarCallForWorkInfoProps) {
  const session = useLoggedInSession();
  const { account, refresh: refreshAccount } = useProfileAccountFetcher(session, org.slug, {
    revalidate: false,
  });
  const listings = useCallForWorkSponsoredListingsFetcher(category.id, { includeExpired: false });
  useImperativeHandle(ref, () => ({
    refresh() {
      void refreshAccount();
      void listings.refresh();
    },
  }));

  const isClosed = useAsTimePasses(() => isCategoryClosed(category));
  const settings = account?.account.orgSettings;
  const reps = account?.detail.reps ?? [];
  const showDate = (date: number | null) => (date ? formatLocaleDateTime(date) : null);
  return (
    <View>
      <View style={styles.indicators}>
        {category.sponsored ? (
          <SponsoredIndicator listing={listings.req.data?.find(({ active }) => active) ?? null} />
        ) : null}
        {isClosed ? <ClosedIndicator /> : null}
        {category.publishedDate ? null : <DraftIndicator />}
      </View>
      <AdminSidebarMetadata
        fields={[
          { label: t('publishedDate'), value: showDate(category.publishedDate) },
          { label: t('openDate'), value: showDate(category.openDate) },
          { label: t('closeDate'), value: showDate(category.closeDate) },
          { label: t('genres'), value: <AdminTagsDisplay adminTags={category.genres ?? []} /> },
          {
            label: t('contact'),
            value: settings ? <OrgPrimaryContactInfo org={org} settings={settings} /> : null,
          },
          { label: t('reps'), stacked: true, value: reps.length > 0 ? <RepsDisplay reps={reps} /> : null },
        ]}
        fieldStyle={{ marginBottom: 10 }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  indicators: { flexDirection: 'row', flexWrap: 'wrap', gap: 5, marginBottom: 15 },
});
