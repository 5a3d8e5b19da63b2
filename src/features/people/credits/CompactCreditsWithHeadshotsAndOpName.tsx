import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import type { Credit } from '@/domain/works/work';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { OverlappingHeadshots } from '../cards/OverlappingHeadshots';
import { OrgLogo } from '../headshot/OrgLogo';
import { useCreditsLine } from './useCreditsLine';

interface CompactCreditsProps {
  readonly credits: readonly Credit[];
  readonly uploaderProfileId: number;
  readonly showPublicationLogo?: boolean;
  readonly showTitle?: boolean;
  readonly creditsTextColor?: string;
}

/** Who made a work, in one row. */
export function CompactCreditsWithHeadshotsAndOpName(props: CompactCreditsProps) {
  const { credits, uploaderProfileId, showPublicationLogo, showTitle, creditsTextColor } = props;
  const { colors } = useTheme();
  const { publication, headshotProfiles, creditsText } = useCreditsLine(credits, uploaderProfileId);

  return (
    <View style={styles.row}>
      {showPublicationLogo && publication?.logoUuid ? (
        <View style={styles.logo}>
          <OrgLogo maxHeight={40} maxWidth={90} name={publication.fullName} uuid={publication.logoUuid} />
        </View>
      ) : null}
      <OverlappingHeadshots profiles={headshotProfiles} size={40} />
      {creditsText ? (
        <View style={styles.text}>
          <Text lineHeight={18}>
            {showTitle ? (
              <Text color={colors.muted} size={12} weight={500}>
                {`${t('teamCredits')}\n`}
              </Text>
            ) : null}
            <Text color={creditsTextColor ?? colors.fg} size={12} weight={500}>
              {creditsText}
            </Text>
          </Text>
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  logo: { width: 90, height: 40, marginRight: 10 },
  text: { flex: 1, marginLeft: 6 },
});
