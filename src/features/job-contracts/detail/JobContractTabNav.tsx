import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { FilterPill } from '@/ui/controls/FilterPill';
import { FilterPillGroup } from '@/ui/controls/FilterPillGroup';

import type { JobContractTab } from './jobContractTab';

interface JobContractTabNavProps {
  readonly isScouting: boolean;
  readonly selectedTab: JobContractTab;
  readonly onSelectTab: (tab: JobContractTab) => void;
}

export function JobContractTabNav({ isScouting, selectedTab, onSelectTab }: JobContractTabNavProps) {
  const tabs = [
    { tab: 'jobPost', label: t('jobPostTab'), width: 95 },
    { tab: 'proposal', label: t(isScouting ? 'applicationTab' : 'proposalTab'), width: 115 },
    { tab: 'chat', label: t('chat'), width: 95 },
  ] as const;
  return (
    <View style={styles.row}>
      <FilterPillGroup>
        {tabs.map(({ tab, label, width }) => (
          <View key={tab} style={{ width }}>
            <FilterPill active={tab === selectedTab} label={label} onChange={() => onSelectTab(tab)} />
          </View>
        ))}
      </FilterPillGroup>
    </View>
  );
}

const styles = StyleSheet.create({ row: { alignItems: 'center', paddingVertical: 10 } });
