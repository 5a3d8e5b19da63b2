import { StyleSheet, View } from 'react-native';

import type { Profile } from '@/domain/profile/profile';
import { HeroCard } from '@/ui/media/HeroCard';
import type { WorkImage } from '@/ui/media/imageUrls';
import { darkColors } from '@/ui/theme/palette';
import { Text } from '@/ui/theme/Text';

import { OrgLogo } from '../headshot/OrgLogo';

interface OrgCardSmallProps {
  readonly org: Pick<Profile, 'fullName' | 'logoUuid' | 'blockStatus'>;
  /** The cover: a hero picture, or a work. */
  readonly heroUuid?: string | null;
  readonly work?: WorkImage | null;
  readonly aspectRatio?: number;
  readonly logoWidth?: number;
  readonly logoHeight?: number;
  /** At the bottom unless given. */
  readonly verticalAlign?: 'center';
  readonly horizontalAlign?: 'left' | 'center';
  /** Below the logo. */
  readonly paddingBottom?: number;
  readonly shadeOpacity?: number;
  readonly heroTopOffset?: number | null;
  readonly bg?: string;
}

/** An organisation's cover with its logo, or its name, over it. */
export function OrgCardSmall(props: OrgCardSmallProps) {
  const { org, logoWidth = 150, logoHeight = 50, verticalAlign, horizontalAlign, paddingBottom = 15 } = props;
  const cover = org.blockStatus ? null : { heroUuid: props.heroUuid, work: props.work };
  const isCentered = verticalAlign === 'center';

  return (
    <HeroCard
      {...cover}
      aspectRatio={props.aspectRatio}
      bg={props.bg}
      shadeOpacity={props.shadeOpacity}
      size="verySmall"
      topOffset={props.heroTopOffset}
    >
      <View
        style={[
          styles.area,
          isCentered ? styles.middle : { paddingBottom },
          horizontalAlign === 'left' && styles.left,
        ]}
      >
        {org.logoUuid ? (
          <OrgLogo
            align={isCentered ? undefined : 'bottom'}
            maxHeight={logoHeight}
            maxWidth={logoWidth}
            name={org.fullName}
            uuid={org.logoUuid}
          />
        ) : (
          <Text center color={darkColors.fg} lineHeight={20} numberOfLines={3} size={16} weight={600}>
            {org.fullName.trim()}
          </Text>
        )}
      </View>
    </HeroCard>
  );
}

const styles = StyleSheet.create({
  area: { flex: 1, alignItems: 'center', justifyContent: 'flex-end', paddingHorizontal: 10 },
  middle: { justifyContent: 'center' },
  left: { alignItems: 'flex-start' },
});
