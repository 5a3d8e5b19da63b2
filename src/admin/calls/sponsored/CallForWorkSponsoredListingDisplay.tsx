import { Pressable, StyleSheet, View } from 'react-native';

import { formatLocaleDateTime, timeAgo } from '@/core/texts/dates';
import { t } from '@/core/texts/translations';
import { useAsTimePasses } from '@/core/texts/useAsTimePasses';
import { useToggleState } from '@/ui/controls/useToggleState';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { formatEasternTime } from './easternTime';
import type { CallForWorkSponsoredListing } from './sponsoredListingApi';

/** When a listing runs; a press tells who made it. */
export function CallForWorkSponsoredListingDisplay({
  listing,
}: {
  readonly listing: CallForWorkSponsoredListing;
}) {
  const { colors } = useTheme();
  const [isOpen, toggle] = useToggleState(false);
  const { startDate, endDate, enabled } = listing;
  const isMuted = useAsTimePasses(() => endDate <= Date.now() || !enabled);

  return (
    <View>
      <Pressable accessibilityRole="button" aria-expanded={isOpen} hitSlop={10} onPress={toggle}>
        <Text
          color={isMuted ? colors.mutedText : colors.fg}
          textDecoration={enabled ? undefined : 'line-through'}
        >
          {formatEasternTime(startDate)} - {formatEasternTime(endDate)}
        </Text>
      </Pressable>
      {isOpen ? <ListingDetails listing={listing} /> : null}
    </View>
  );
}

function ListingDetails({ listing }: { readonly listing: CallForWorkSponsoredListing }) {
  const { colors } = useTheme();
  const { createdBy, dateCreated, updatedBy, dateUpdated, note } = listing;
  const isEdited = dateUpdated !== null && dateUpdated !== dateCreated && updatedBy !== null;
  return (
    <View style={styles.details}>
      {isEdited ? (
        <Text color={colors.mutedText} size={13}>
          · {describeEdit(updatedBy.fullName, dateUpdated)}
        </Text>
      ) : null}
      <Text color={colors.mutedText} size={13}>
        · {t('listingAdded', { name: createdBy.fullName, date: formatLocaleDateTime(dateCreated) })}
      </Text>
      {note ? (
        <Text color={colors.mutedText} size={13} style={[styles.note, { borderTopColor: colors.divider }]}>
          {note}
        </Text>
      ) : null}
    </View>
  );
}

/** "Ana Prado edited 2 days ago" */
export const describeEdit = (name: string, date: number) =>
  t('listingEdited', { name, time: timeAgo({ date, long: true }).toLowerCase() });

const styles = StyleSheet.create({
  details: { gap: 4, marginTop: 8 },
  note: { marginTop: 4, paddingTop: 8, borderTopWidth: StyleSheet.hairlineWidth },
});
