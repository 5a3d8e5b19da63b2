import { Pressable, StyleSheet, View } from 'react-native';

import type { LoggedInSession } from '@/core/session/session';
import { t } from '@/core/texts/translations';
import type { Profile } from '@/domain/profile/profile';
import { BasicChoiceButton } from '@/ui/controls/BasicChoiceButton';
import { StartStepHeading } from '@/ui/steps/StartStepHeading';
import { StartStepLayout } from '@/ui/steps/StartStepLayout';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { type DeleteType, getOtherTeams, getOwnedProfiles } from '../deleteRules';

interface SelectProfileStepProps {
  readonly session: LoggedInSession;
  readonly onChoose: (profile: Profile, deleteType: DeleteType) => void;
}

/** For members who run businesses: what is to go? */
export function SelectProfileStep({ session, onChoose }: SelectProfileStepProps) {
  const { profile } = session;
  const owned = getOwnedProfiles(session);
  return (
    <StartStepLayout canGoBack contentAlign="top" paddingTop={100}>
      <StartStepHeading title={t('whichAccountToDelete')} />
      <View style={styles.choices}>
        {owned.map((org) => (
          <Pressable accessibilityRole="button" key={org.id} onPress={() => onChoose(org, 'orgDelete')}>
            <BasicChoiceButton
              label={t('deleteOneProfile', { name: org.fullName })}
              sublabel={t('businessProfileOnly')}
            />
          </Pressable>
        ))}
        <Pressable
          accessibilityRole="button"
          onPress={() => onChoose(profile, owned.length > 0 ? 'orgOwnerDelete' : 'personalDelete')}
        >
          <BasicChoiceButton
            label={
              owned.length > 0 ? t('deleteAllProfiles') : t('deleteOneProfile', { name: profile.fullName })
            }
            sublabel={t(owned.length > 0 ? 'businessAndPersonal' : 'yourPersonalProfile')}
          />
        </Pressable>
      </View>
      <OtherTeams teams={getOtherTeams(session)} />
    </StartStepLayout>
  );
}

function OtherTeams({ teams }: { readonly teams: readonly Profile[] }) {
  const { colors } = useTheme();
  const count = teams.length;
  if (count === 0) return null;
  const names = teams.map(({ fullName }) => ` • ${fullName}`).join('\n');
  return (
    <Text color={colors.semiMuted} lineHeight={1.4} size={14} style={styles.teams}>
      {`${t('otherTeams', { count })}\n\n${names}\n\n${t('otherTeamsStay', { count })}`}
    </Text>
  );
}

const styles = StyleSheet.create({ choices: { gap: 15, marginTop: 30 }, teams: { marginTop: 30 } });
