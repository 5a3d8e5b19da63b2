import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import type { Session } from '@/core/session/session';
import { t } from '@/core/texts/translations';
import type { Profile, ProfileDetail } from '@/domain/profile/profile';
import { MODELING_DIGITALS_ARTICLE_ID } from '@/ui/help/helpArticles';
import { HelpDocIcon } from '@/ui/help/HelpDocIcon';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { mayAskForDigitals, mayHideDigitals } from './modelCardFacts';
import { SendModelCardRequestModal } from './SendModelCardRequestModal';

interface NoDigitalsNoticeProps {
  readonly profile: Profile;
  readonly detail: ProfileDetail;
  readonly viewerSession: Session;
  readonly missingMeasurements: boolean;
}

/** A model without digitals: who knows them can ask. */
export function NoDigitalsNotice({
  profile,
  detail,
  viewerSession,
  missingMeasurements,
}: NoDigitalsNoticeProps) {
  const { colors } = useTheme();
  const [isAsking, setIsAsking] = useState(false);
  const mayAsk = mayAskForDigitals(viewerSession, profile, detail);
  if (mayHideDigitals(viewerSession, profile, detail)) return null;
  const notice = t(missingMeasurements ? 'noMeasurementsOrDigitals' : 'noDigitals');

  return (
    <View style={styles.row}>
      <HelpDocIcon
        articleId={MODELING_DIGITALS_ARTICLE_ID}
        color={colors.muted}
        label={
          <Text color={colors.muted} size={14}>
            {notice}
          </Text>
        }
        labelPosition="left"
        size={16}
      />
      {mayAsk ? (
        <Pressable accessibilityRole="button" hitSlop={12} onPress={() => setIsAsking(true)}>
          <Text color={colors.semiMuted} textDecoration="underline" weight={500}>
            {t('askForDigitals')}
          </Text>
        </Pressable>
      ) : null}
      {isAsking ? (
        <SendModelCardRequestModal
          missingMeasurements={missingMeasurements}
          onClose={() => setIsAsking(false)}
          profile={profile}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 12 },
});
