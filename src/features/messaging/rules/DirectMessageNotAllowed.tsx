import { Pressable, StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import type { Profile } from '@/domain/profile/profile';
import { getCleanName } from '@/domain/profile/profileNames';
import { isPublisherProfile } from '@/domain/profile/profileRules';
import { ProfileCardInfo } from '@/features/people/cards/ProfileCardInfo';
import { getConversationRoute } from '@/navigation/routeHelpers';
import { useRouter } from '@/navigation/router';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { BasicProfileSelector } from './BasicProfileSelector';
import { OutlineBox } from './OutlineBox';

interface DirectMessageNotAllowedProps {
  readonly sender: Profile;
  readonly recipient: Profile;
  readonly fallbackProfiles: readonly Profile[];
}

/** Leads to the companies of somebody who takes no messages of their own. */
export function DirectMessageNotAllowed(props: DirectMessageNotAllowedProps) {
  const { sender, recipient, fallbackProfiles } = props;
  const { colors } = useTheme();
  const router = useRouter();
  const [company, ...others] = fallbackProfiles;
  const name = getCleanName(recipient.fullName);
  const repsLabel = t(fallbackProfiles.some(isPublisherProfile) ? 'editors' : 'businessOwners');
  const writeTo = ({ slug }: Profile) =>
    router.replace(getConversationRoute({ slug: sender.slug, otherSlug: slug }));

  return (
    <View style={styles.center}>
      <OutlineBox title={t('directMessagesLimited')}>
        <Text color={colors.semiMuted} size={14}>
          {t('youCannotMessageDirectly', { repsLabel })}
        </Text>
        {company && others.length > 0 ? (
          <>
            <Text color={colors.semiMuted} size={14}>
              {t('toReachThemContactCompanies', { name })}
            </Text>
            <BasicProfileSelector
              containerStyle={styles.companies}
              onSelect={writeTo}
              profiles={fallbackProfiles}
            />
          </>
        ) : company ? (
          <>
            <Text color={colors.semiMuted} size={14}>
              {t('toReachThemContact', { name, company: getCleanName(company.fullName) })}
            </Text>
            <Pressable accessibilityRole="button" onPress={() => writeTo(company)}>
              <ProfileCardInfo hideRing hideSpecialty nameLineLimit={2} profile={company} />
            </Pressable>
          </>
        ) : null}
      </OutlineBox>
    </View>
  );
}

const styles = StyleSheet.create({
  center: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: 20 },
  companies: { maxHeight: 250 },
});
