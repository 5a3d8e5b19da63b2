import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { ProfileCard } from '@/features/people/cards/ProfileCard';
import { StartStepHeading } from '@/ui/steps/StartStepHeading';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { StepFooter } from './StepFooter';
import type { DeleteStepProps } from './stepProps';

const NO_BUTTONS = () => null;

/** Who only wanted to be rid of a second account has managed that already. */
export function RecentClaimedProfilesConfirmStep({ wizard, onContinue, onLeave }: DeleteStepProps) {
  const { colors } = useTheme();
  const { recentClaimedProfiles } = wizard.info;
  return (
    <View style={styles.column}>
      <StartStepHeading title={t('deleteRequestRecentMerge')} />
      <Text color={colors.semiMuted} lineHeight={1.4} size={16}>
        {t('deleteRequestRecentMergeDescription')}
      </Text>
      <Text color={colors.destructiveFg} lineHeight={1.4} size={16}>
        {t('deleteRequestRecentMergeAction', { count: recentClaimedProfiles.length })}
      </Text>
      <View style={styles.cards}>
        {recentClaimedProfiles.map((profile) => (
          <ProfileCard
            hideSpecialty
            key={profile.id}
            paddingLeft={0}
            profile={profile}
            renderButtons={NO_BUTTONS}
          />
        ))}
      </View>
      <StepFooter
        onContinue={onContinue}
        onLeave={onLeave}
        supportSubject="Help (via delete request recent claimed profiles step)"
      />
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: 25 },
  cards: { flexDirection: 'row', flexWrap: 'wrap', pointerEvents: 'none' },
});
