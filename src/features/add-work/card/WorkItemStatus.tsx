import { t } from '@/core/texts/translations';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { useWorkSetFrame } from '../set/EditableWorkSetContext';
import type { EditableWorkSetItem } from '../set/workSet';

/** Says how far a photo has come; one that is only edited, or failed, has other news. */
export function WorkItemStatus({ item }: { readonly item: EditableWorkSetItem }) {
  const { colors } = useTheme();
  const { purpose, isWaitingForConnection } = useWorkSetFrame();
  if (purpose === 'edit' || item.status === 'failed') return null;
  return (
    <Text accessibilityLiveRegion="polite" color={colors.semiMuted} size={13} style={{ flex: 1 }}>
      {isWaitingForConnection && item.status !== 'synced' ? t('photoWaiting') : describe(item)}
    </Text>
  );
}

function describe(item: EditableWorkSetItem): string {
  switch (item.status) {
    case 'validating':
      return t('photoChecking');
    case 'queued':
      return t('photoQueued');
    case 'uploading': {
      const { loaded, total } = item.progress;
      return t('uploadedPercent', { percent: total ? Math.round((100 * loaded) / total) : 0 });
    }
    case 'syncing':
      return t('photoSaving');
    default:
      return t('photoSaved');
  }
}
