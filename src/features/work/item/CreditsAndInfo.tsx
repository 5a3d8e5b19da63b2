import { Pressable, StyleSheet, View } from 'react-native';

import { timeAgo } from '@/core/texts/dates';
import { t } from '@/core/texts/translations';
import { useAsTimePasses } from '@/core/texts/useAsTimePasses';
import type { Work } from '@/domain/works/work';
import { getCaption } from '@/domain/works/workRules';
import { OverlappingHeadshots } from '@/features/people/cards/OverlappingHeadshots';
import { useCreditsLine } from '@/features/people/credits/useCreditsLine';
import { OrgLogo } from '@/features/people/headshot/OrgLogo';
import { LEGIBLE_TEXT } from '@/ui/theme/legible';
import { darkColors } from '@/ui/theme/palette';
import { Text } from '@/ui/theme/Text';

interface CreditsAndInfoProps {
  readonly work: Work;
  readonly onShowCredits: () => void;
  readonly onShowCaption: () => void;
}

/** Who made a work, how old it is, and what its poster says about it. */
export function CreditsAndInfo({ work, onShowCredits, onShowCaption }: CreditsAndInfoProps) {
  const { publication, headshotProfiles, creditsText } = useCreditsLine(work.credits, work.uploaderProfileId);
  const age = useAsTimePasses(() => timeAgo({ date: work.dateMadePublic ?? work.dateCreated, suffix: '' }));
  const caption = getCaption(work);

  return (
    <View>
      {publication?.logoUuid ? (
        <Pressable
          accessibilityLabel={publication.fullName}
          accessibilityRole="button"
          hitSlop={10}
          onPress={onShowCredits}
          style={styles.logo}
        >
          <OrgLogo maxHeight={31} maxWidth={70} name={publication.fullName} uuid={publication.logoUuid} />
        </Pressable>
      ) : null}
      <View style={styles.row}>
        {headshotProfiles.length > 0 ? (
          <Pressable
            accessibilityLabel={t('showCredits')}
            accessibilityRole="button"
            hitSlop={{ top: 10, bottom: 10, left: 10 }}
            onPress={onShowCredits}
          >
            <OverlappingHeadshots profiles={headshotProfiles} size={40} />
          </Pressable>
        ) : null}
        <View style={styles.texts}>
          <Pressable accessibilityRole="button" hitSlop={caption ? { top: 30 } : 20} onPress={onShowCredits}>
            <Text lineHeight={15.6} size={12} style={LEGIBLE_TEXT} weight={500}>
              {creditsText ? <Text color={darkColors.fg}>{creditsText}</Text> : null}
              <Text color="#ffffff88" weight={400}>
                {creditsText ? ` · ${age}` : age}
              </Text>
            </Text>
          </Pressable>
          {caption ? (
            <Pressable accessibilityRole="button" hitSlop={{ bottom: 30 }} onPress={onShowCaption}>
              <Text
                color={darkColors.offFg}
                lineHeight={14.4}
                numberOfLines={2}
                size={12}
                style={LEGIBLE_TEXT}
              >
                {caption.replace(/[\r\n]+/g, ' ')}
              </Text>
            </Pressable>
          ) : null}
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  logo: { width: 70, height: 31, marginLeft: 2, marginBottom: 7 },
  row: { flexDirection: 'row', alignItems: 'center' },
  texts: { flex: 1, marginLeft: 6 },
});
