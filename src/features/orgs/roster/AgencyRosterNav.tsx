import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import type { ReviewStatus } from '@/domain/profile/agencyRosterApi';
import { FilterPill } from '@/ui/controls/FilterPill';
import { HelpDocIcon } from '@/ui/help/HelpDocIcon';
import { ScrollView } from '@/ui/scrolling/ScrollView';
import { useTheme } from '@/ui/theme/themes';

import { AddTalentButton } from './AddTalentButton';

const HELP_ARTICLE_ID = 'yskdyinuwq-what-are-agency-rosters';

const HELP_SLOP = { top: 15, bottom: 15, left: 10, right: 10 };

interface AgencyRosterNavProps {
  readonly reviewStatus: ReviewStatus;
  readonly onSelectStatus: (status: ReviewStatus) => void;
  readonly onAdd: () => void;
}

/** What an agency can do with its roster as a whole. */
export function AgencyRosterNav({ reviewStatus, onSelectStatus, onAdd }: AgencyRosterNavProps) {
  const { colors } = useTheme();
  const options = getRosterStatusOptions();
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} style={styles.scroll}>
      <View style={styles.row}>
        <AddTalentButton height={30} onPress={onAdd} width={130} />
        <FilterPill
          active={reviewStatus !== 'verified'}
          height={30}
          label={options.find(({ value }) => value === reviewStatus)?.label ?? t('status')}
          onChange={onSelectStatus}
          options={options}
          selectPrompt={t('selectAnOption')}
          value={reviewStatus}
        />
        <HelpDocIcon
          articleId={HELP_ARTICLE_ID}
          color={colors.semiMuted}
          hitSlop={HELP_SLOP}
          label={t('help')}
          size={14}
        />
      </View>
    </ScrollView>
  );
}

function getRosterStatusOptions(): { readonly value: ReviewStatus; readonly label: string }[] {
  return [
    { value: 'verified', label: t('confirmed') },
    { value: 'unverified', label: t('unconfirmed') },
    { value: 'rejected', label: t('denied') },
  ];
}

const styles = StyleSheet.create({
  // Touches just above and below the buttons count too, as long as they are within the row.
  scroll: { flexGrow: 0, marginVertical: -7 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingVertical: 7 },
});
