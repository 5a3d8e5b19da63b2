import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { Spinner2 } from '@/ui/controls/Spinner2';
import { ErrorFilledIcon } from '@/ui/icons/ErrorFilledIcon';
import { darkColors, getTransparentColor } from '@/ui/theme/palette';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import type { EditableWorkSetItem } from '../set/workSet';
import { CloseButton } from './CloseButton';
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

interface MissingImageProps {
  readonly failed: boolean;
  readonly filename: string | null;
}

/** Stands for a photo that can't be shown, or not yet. */
export function MissingImage({ failed, filename }: MissingImageProps) {
  const { colors } = useTheme();
  return (
    <View style={[styles.panel, { backgroundColor: colors.panel1 }]}>
      {failed ? <ErrorFilledIcon color={colors.muted} size={24} /> : <Spinner2 />}
      {filename ? (
        <Text center color={colors.mutedText} numberOfLines={3} size={12}>
          {filename}
        </Text>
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
  panel: {
    width: '100%',
    aspectRatio: 1 / 1.3,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
    padding: 10,
    borderRadius: 6,
  },
});
