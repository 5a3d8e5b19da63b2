import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { GetPublishedSponsoredSectionContent } from '@/features/calls/sponsored/GetPublishedSponsoredSectionContent';
import { useSponsoredCallsForWork } from '@/features/calls/sponsored/useSponsoredCallsForWork';
import { ChatCard } from '@/features/messaging/chat/ChatCard';
import { useRouter } from '@/navigation/router';
import { MeasureView } from '@/ui/controls/MeasureView';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

const SIDE = 20;

/** Encourages somebody whose works were not taken, and shows where else to send them. */
export function SubmissionRejectionInfo() {
  const { colors, isMobile } = useTheme();
  const router = useRouter();
  const sponsored = useSponsoredCallsForWork({ enabled: true });

  return (
    <ChatCard style={styles.card}>
      <View style={styles.words}>
        <Text size={14} weight={500}>
          {t('findAnotherPublisher')}
        </Text>
        <Text color={colors.semiMuted} lineHeight={1.4} size={14}>
          {t('rejectionInfoText')}
        </Text>
      </View>
      {sponsored?.length ? (
        <MeasureView style={styles.calls}>
          {({ width }) => (
            <View style={{ width }}>
              <GetPublishedSponsoredSectionContent isVisible paddingLeft={SIDE} sponsored={sponsored} />
            </View>
          )}
        </MeasureView>
      ) : null}
      <View style={[styles.words, !sponsored?.length && styles.belowWords]}>
        <SimpleButton
          bg={colors.invertedBg}
          color={colors.invertedFg}
          height={36}
          onPress={() => router.navigate({ routeName: 'get-published' })}
          style="filled"
          textSize={14}
        >
          {t(isMobile ? 'allOpportunities' : 'exploreAllOpportunities')}
        </SimpleButton>
      </View>
    </ChatCard>
  );
}

const styles = StyleSheet.create({
  card: { overflow: 'hidden', paddingHorizontal: 0 },
  words: { gap: 10, paddingHorizontal: SIDE },
  belowWords: { marginTop: 15 },
  calls: { minHeight: 1, marginTop: 15 },
});
