import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { IconButton } from '@/ui/controls/IconButton';
import { EditIcon } from '@/ui/icons/EditIcon';
import { SensitiveContentIcon } from '@/ui/icons/SensitiveContentIcon';
import { SensitiveContentShowingIcon } from '@/ui/icons/SensitiveContentShowingIcon';
import { XThinIcon } from '@/ui/icons/XThinIcon';
import { useTheme } from '@/ui/theme/themes';

import { CallForWorkSponsoredListingDisplay } from './CallForWorkSponsoredListingDisplay';
import type { CallForWorkSponsoredListing } from './sponsoredListingApi';

interface SponsoredListingRowProps {
  readonly listing: CallForWorkSponsoredListing;
  readonly onToggle: () => void;
  readonly onEdit: () => void;
  readonly onDelete: () => void;
}

/** One listing with what can be done about it: one in force is switched off before it can go. */
export function SponsoredListingRow({ listing, onToggle, onEdit, onDelete }: SponsoredListingRowProps) {
  const { colors } = useTheme();
  const { active, enabled } = listing;
  const mayToggle = active || !enabled;
  const getColor = (isOn: boolean) => (isOn ? colors.fg : colors.veryMuted);

  return (
    <View style={[styles.row, { borderBottomColor: colors.divider }]}>
      <View style={styles.display}>
        <CallForWorkSponsoredListingDisplay listing={listing} />
      </View>
      <IconButton
        box={32}
        color={getColor(mayToggle)}
        disabled={!mayToggle}
        icon={enabled ? SensitiveContentIcon : SensitiveContentShowingIcon}
        label={t(enabled ? 'disable' : 'enable')}
        onPress={onToggle}
        size={16}
      />
      <IconButton box={32} icon={EditIcon} label={t('edit')} onPress={onEdit} size={13} />
      <IconButton
        box={32}
        color={getColor(!active)}
        disabled={active}
        icon={XThinIcon}
        label={t('delete')}
        onPress={onDelete}
        size={13}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: 12, paddingVertical: 12, borderBottomWidth: 1 },
  display: { flex: 1, paddingTop: 6 },
});
