import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { darkColors, getTransparentColor } from '@/ui/theme/palette';
import { Text } from '@/ui/theme/Text';

import type { EditableWorkSetItem } from '../set/workSet';
import { CloseButton } from './CloseButton';
import { MissingImage } from './MissingImage';
import { WorkItemImage } from './WorkItemImage';
import { getFileName, getWorkItemPicture, isWorkGone } from './workItemView';

interface WorkItemThumbnailProps {
  readonly item: EditableWorkSetItem;
  readonly removeButtonSize: number;
  /** Without it the photo stays. */
  readonly onRemove: (() => void) | null;
}

/** The photo of a card, however far it has come. */
export function WorkItemThumbnail({ item, removeButtonSize, onRemove }: WorkItemThumbnailProps) {
  const picture = getWorkItemPicture(item);
  const isFailed = item.status === 'failed';

  return (
    <View>
      {picture ? (
        <WorkItemImage
          {...picture}
          loading={!isFailed && item.status !== 'synced'}
          progress={item.status === 'uploading' ? item.progress : null}
        />
      ) : (
        <MissingImage failed={isFailed} filename={getFileName(item.tempWork)} />
      )}
      {isWorkGone(item) ? (
        <View style={styles.gone}>
          <View style={styles.goneLabel}>
            <Text color={darkColors.fg} size={14} weight={600}>
              {t('deleted')}
            </Text>
          </View>
        </View>
      ) : null}
      {onRemove ? (
        <View style={styles.remove}>
          <CloseButton onPress={onRemove} size={removeButtonSize} />
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  gone: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  goneLabel: {
    paddingVertical: 6,
    paddingHorizontal: 10,
    borderRadius: 6,
    backgroundColor: getTransparentColor(darkColors.bg, 180),
  },
  remove: { position: 'absolute', top: 6, right: 6 },
});
