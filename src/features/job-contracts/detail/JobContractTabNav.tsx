import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { FilterPill } from '@/ui/controls/FilterPill';
import { FilterPillGroup } from '@/ui/controls/FilterPillGroup';
import { useTextScale } from '@/ui/theme/useTextScale';

import type { JobContractTab } from './jobContractTab';

interface JobContractTabNavProps {
  readonly isScouting: boolean;
  readonly selectedTab: JobContractTab;
  readonly onSelectTab: (tab: JobContractTab) => void;
}

/** Of all tabs together, with a margin beside them. */
const FULL_WIDTH = 325;

export function JobContractTabNav({ isScouting, selectedTab, onSelectTab }: JobContractTabNavProps) {
  const growth = Math.min(useTextScale(), Math.max(1, useWindowDimensions().width / FULL_WIDTH));
  const tabs = [
    { tab: 'jobPost', label: t('jobPostTab'), width: 95 },
    { tab: 'proposal', label: t(isScouting ? 'applicationTab' : 'proposalTab'), width: 115 },
    { tab: 'chat', label: t('chat'), width: 95 },
  ] as const;
  return (
    <View style={styles.row}>
      <FilterPillGroup>
        {tabs.map(({ tab, label, width }) => (
          <View key={tab} style={{ width: width * growth }}>
            <FilterPill
              active={tab === selectedTab}
              label={label}
              onChange={() => onSelectTab(tab)}
              paddingHorizontal={5}
            />
          </View>
        ))}
      </FilterPillGroup>
    </View>
  );
}

const styles = StyleSheet.create({ row: { alignItems: 'center', paddingVertical: 10 } });
