import { View } from 'react-native';

import { t } from '@/core/texts/translations';
import { useRouter } from '@/navigation/router';
import { PillTabs } from '@/ui/controls/PillTabs';

export type SubmissionTab = 'chat' | 'detail';

interface SubmissionDetailTabsProps {
  readonly height: number;
  readonly selectedTab: SubmissionTab;
}

/** Leads from the chat about a submission to its works and details, and back. */
export function SubmissionDetailTabs({ height, selectedTab }: SubmissionDetailTabsProps) {
  const { replaceParams } = useRouter();
  return (
    <View style={{ height, alignItems: 'center' }}>
      <PillTabs
        height={32}
        onSelect={(tab) => replaceParams({ tab })}
        selected={selectedTab}
        tabs={[
          { value: 'chat', label: t('chat') },
          { value: 'detail', label: t('detail') },
        ]}
      />
    </View>
  );
}
