import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useStore } from '@/core/store/store';
import { t } from '@/core/texts/translations';
import { getCategoryBySlugs } from '@/domain/calls/callRules';
import type { SubmissionCategory } from '@/domain/calls/submissionCategory';
import { addSubmissionCategoriesToStoreState } from '@/domain/calls/submissionCategoryStore';
import { CheckboxWithLabel } from '@/ui/controls/Checkbox';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { ContentModal } from '@/ui/dialogs/ContentModal';
import { LoadingContent } from '@/ui/loading/LoadingContent';
import { NiceError } from '@/ui/loading/NiceError';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { CallForWorkSponsoredListingEditModal } from './CallForWorkSponsoredListingEditModal';
import type { CallForWorkSponsoredListing } from './sponsoredListingApi';
import { SponsoredListingRow } from './SponsoredListingRow';
import { useCallForWorkSponsoredListingsFetcher } from './useCallForWorkSponsoredListingsFetcher';
import { useDeleteSponsoredListing, useToggleSponsoredListingEnabled } from './useSponsoredListingActions';

interface SponsoredListingsModalProps {
  readonly callForWork: SubmissionCategory;
  /** Called after every change. */
  readonly onRefresh: () => void;
  readonly onClose: () => void;
}

/** When a call is sponsored, for staff to plan. */
export function CallForWorkSponsoredListingsModal(props: SponsoredListingsModalProps) {
  const { callForWork, onRefresh, onClose } = props;
  const { colors } = useTheme();
  const [includeExpired, setIncludeExpired] = useState(false);
  const [edited, setEdited] = useState<CallForWorkSponsoredListing | 'new' | null>(null);
  const { req, refresh } = useCallForWorkSponsoredListingsFetcher(callForWork.id, { includeExpired });
  const toggling = useToggleSponsoredListingEnabled(refresh);
  const deleting = useDeleteSponsoredListing(callForWork.id, refresh);
  const markSponsored = useMarkSponsored(callForWork);

  const finishChange = ({ id, active }: Pick<CallForWorkSponsoredListing, 'id' | 'active'>) => {
    const isOtherActive = req.data?.some((other) => other.id !== id && other.active) ?? false;
    markSponsored(active || isOtherActive);
    void refresh();
    onRefresh();
  };
  const toggle = async (listing: CallForWorkSponsoredListing) => {
    const changed = await toggling.toggleEnabled(listing);
    if (changed) finishChange(changed);
  };
  const remove = async (listing: CallForWorkSponsoredListing) => {
    if (await deleting.deleteListing(listing)) finishChange({ ...listing, active: false });
  };
  const actionError = toggling.req.error ?? deleting.req.error;

  return (
    <ContentModal
      accessibilityLabel={t('sponsoredListings')}
      header={
        <View style={[styles.header, { borderBottomColor: colors.divider }]}>
          <View style={styles.titleRow}>
            <Text accessibilityRole="header" size={18} style={styles.title} weight={600}>
              {t('sponsoredListings')}
            </Text>
            <View style={styles.add}>
              <SimpleButton height={36} onPress={() => setEdited('new')} style="outline" textSize={14}>
                {`+ ${t('addNew')}`}
              </SimpleButton>
            </View>
          </View>
          <CheckboxWithLabel checked={includeExpired} onChange={setIncludeExpired}>
            {t('includeExpiredListings')}
          </CheckboxWithLabel>
          <Text color={colors.mutedText} size={12}>
            {t('listingTimeZone')}
          </Text>
        </View>
      }
      onClose={onClose}
    >
      <View style={styles.body}>
        {actionError ? <NiceError error={actionError} /> : null}
        <LoadingContent req={req}>
          {(listings) =>
            listings.length > 0 ? (
              listings.map((listing) => (
                <SponsoredListingRow
                  key={listing.id}
                  listing={listing}
                  onDelete={() => void remove(listing)}
                  onEdit={() => setEdited(listing)}
                  onToggle={() => void toggle(listing)}
                />
              ))
            ) : (
              <Text color={colors.semiMuted} style={styles.empty}>
                {t('noSponsoredListings')}
              </Text>
            )
          }
        </LoadingContent>
      </View>
      {edited ? (
        <CallForWorkSponsoredListingEditModal
          callForWorkId={callForWork.id}
          listing={edited === 'new' ? null : edited}
          onClose={() => setEdited(null)}
          onSave={finishChange}
        />
      ) : null}
    </ContentModal>
  );
}

/** Lists show at once whether the call is sponsored. */
function useMarkSponsored(call: SubmissionCategory) {
  const store = useStore();
  return (sponsored: boolean) =>
    store.setState(({ submissionCategoriesBySlugs }) => {
      const stored = getCategoryBySlugs(submissionCategoriesBySlugs, call.owner.slug, call.slug) ?? call;
      return addSubmissionCategoriesToStoreState({ submissionCategoriesBySlugs }, [{ ...stored, sponsored }]);
    });
}

const styles = StyleSheet.create({
  header: { gap: 14, padding: 20, borderBottomWidth: 1 },
  titleRow: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  title: { flex: 1 },
  add: { width: 120 },
  body: { padding: 20, paddingTop: 0 },
  empty: { marginTop: 20 },
});
