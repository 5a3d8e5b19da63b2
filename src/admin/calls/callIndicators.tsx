import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { formatEasternDay } from './sponsored/easternTime';
import type { CallForWorkSponsoredListing } from './sponsored/sponsoredListingApi';

/** With the days of the listing that is in force. */
export function SponsoredIndicator({ listing }: { readonly listing: CallForWorkSponsoredListing | null }) {
  const { colors } = useTheme();
  return (
    <View style={[styles.badge, { backgroundColor: colors.panel3 }]}>
      <Text center size={16}>
        {t('sponsored')}
      </Text>
      {listing ? (
        <Text center color={colors.semiMuted} size={12}>
          {formatEasternDay(listing.startDate)} - {formatEasternDay(listing.endDate)}
        </Text>
      ) : null}
    </View>
  );
}

export function ClosedIndicator() {
  return <StateIndicator bg={useTheme().colors.destructiveFg} label={t('closed')} />;
}

export function DraftIndicator() {
  return <StateIndicator bg={useTheme().colors.warningBg} label={t('draft')} />;
}

function StateIndicator({ bg, label }: { readonly bg: string; readonly label: string }) {
  const { colors } = useTheme();
  return (
    <View style={[styles.badge, styles.state, { backgroundColor: bg }]}>
      <Text center color={colors.defaultButtonFg} size={16}>
        {label}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  badge: { justifyContent: 'center', paddingHorizontal: 10, paddingVertical: 5, borderRadius: 6 },
  state: { width: 100 },
});
