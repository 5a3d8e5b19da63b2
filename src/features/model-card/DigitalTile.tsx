import { Pressable, StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { getProfileModelDigitalVideoUrl, isDigitalVideoShotType } from '@/domain/measurements/modelDigitals';
import type { ProfileModelDigital } from '@/domain/profile/profile';
import { AttachmentPreview } from '@/features/attachments/AttachmentPreview';
import { AttachmentVideoThumbnail } from '@/features/attachments/VideoThumbnail';
import { Gradient } from '@/platform/Gradient';
import { IconButton } from '@/ui/controls/IconButton';
import { EditIcon } from '@/ui/icons/EditIcon';
import { PlayIcon } from '@/ui/icons/PlayIcon';
import { PlusThinIcon } from '@/ui/icons/PlusThinIcon';
import { WORK_IMAGE_SIZES } from '@/ui/media/imageUrls';
import { darkColors } from '@/ui/theme/palette';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { DIGITAL_LABELS } from './digitalLabels';
import { getShotTypeInfo } from './digitals/shotTypeInfo';
import type { DigitalStripItem } from './digitalStrip';

const RADIUS = 9;
const WIDE_TILE = 140;

interface DigitalTileProps {
  readonly item: DigitalStripItem;
  readonly forProfileSlug: string;
  readonly width: number;
  readonly height: number;
  readonly onPress: () => void;
  /** Adds a badge that edits what is there. */
  readonly onEdit?: () => void;
  readonly onRefresh?: () => void;
}

/** One shot of a model card, or the place for it. */
export function DigitalTile(props: DigitalTileProps) {
  const { item, width, height, onPress, onEdit } = props;
  const { digital, shotType, joinsPrevious, joinsNext } = item;
  const { colors } = useTheme();
  const [left, right] = [joinsPrevious ? 0 : RADIUS, joinsNext ? 0 : RADIUS];
  const corners = {
    borderTopLeftRadius: left,
    borderBottomLeftRadius: left,
    borderTopRightRadius: right,
    borderBottomRightRadius: right,
  };
  const label = digital ? t(DIGITAL_LABELS[shotType]) : getShotTypeInfo(shotType).title;

  return (
    <View style={[styles.tile, corners, { width, height, backgroundColor: colors.panel2 }]}>
      <Pressable
        accessibilityLabel={label}
        accessibilityRole="button"
        onPress={onPress}
        style={styles.content}
      >
        {digital ? (
          <DigitalPicture {...props} digital={digital} />
        ) : (
          <>
            <View style={[styles.badge, { backgroundColor: colors.panel4 }]}>
              <PlusThinIcon color={colors.fg} size={12} />
            </View>
            <Text center color={colors.semiMuted} size={width < 100 ? 11 : 13} weight={500}>
              {label}
            </Text>
          </>
        )}
      </Pressable>
      {digital && onEdit ? (
        <IconButton
          bg={darkColors.panel3}
          box={24}
          color={darkColors.fg}
          corner={6}
          icon={EditIcon}
          label={`${t('edit')} ${label}`}
          onPress={onEdit}
          size={12}
        />
      ) : null}
    </View>
  );
}

function DigitalPicture(props: DigitalTileProps & { readonly digital: ProfileModelDigital }) {
  const { digital, forProfileSlug, width, height, onRefresh } = props;
  const { attachment, shotType } = digital;
  if (!attachment) return null;

  const isWide = width >= WIDE_TILE;
  const sensitiveContentOverlayProps = { onRefreshContent: onRefresh };
  if (!isDigitalVideoShotType(shotType)) {
    const size = WORK_IMAGE_SIZES[isWide ? 'small' : 'verySmall'];
    return (
      <AttachmentPreview
        attachment={attachment}
        disableBorder
        height={height}
        imageHeight={size.height}
        imageWidth={size.width}
        sensitiveContentOverlayProps={sensitiveContentOverlayProps}
        topOffset={0}
        width={width}
      />
    );
  }
  return (
    <>
      <AttachmentVideoThumbnail
        attachment={attachment}
        height={height}
        key={attachment.uuid} // the address stays when the film changes
        playPreview
        previewDuration={10}
        sensitiveContentOverlayProps={sensitiveContentOverlayProps}
        timeSeconds={0.01}
        url={getProfileModelDigitalVideoUrl(forProfileSlug, shotType)}
        width={width}
      />
      <Gradient colors={['#00000000', '#000000']} style={styles.shade} />
      <View style={styles.film}>
        <PlayIcon color={darkColors.fg} size={isWide ? 20 : 16} />
        <Text color={darkColors.fg} size={isWide ? 14 : 11} weight={600}>
          {t(DIGITAL_LABELS[shotType])}
        </Text>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  tile: { overflow: 'hidden' },
  content: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 8 },
  badge: { width: 24, height: 24, borderRadius: 12, alignItems: 'center', justifyContent: 'center' },
  shade: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    height: 110,
    opacity: 0.6,
    pointerEvents: 'none',
  },
  film: {
    position: 'absolute',
    bottom: 8,
    left: 8,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
    pointerEvents: 'none',
  },
});
