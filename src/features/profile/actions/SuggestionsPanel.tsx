import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { UnclaimedLevel } from '@/core/vocabulary/enums';
import type { Profile } from '@/domain/profile/profile';
import { isPublication } from '@/domain/works/workCredits';
import { CheckThickIcon } from '@/ui/icons/CheckThickIcon';
import { Alert } from '@/ui/theme/Alert';
import { SlideIn } from '@/ui/theme/SlideIn';
import { Text } from '@/ui/theme/Text';
import { DarkTheme, useTheme } from '@/ui/theme/themes';

import { ProfileSuggestedFollows } from '../suggestions/ProfileSuggestedFollows';
import { PublisherSuggestedFollows } from '../suggestions/PublisherSuggestedFollows';

interface SuggestionsPanelProps {
  readonly profile: Profile;
  readonly followedBack: boolean;
  /** The viewer followed the profile a moment ago. */
  readonly isNewlyFollowed: boolean;
}

/** Whom to follow next, and what became of the last follow. */
export function SuggestionsPanel({ profile, followedBack, isNewlyFollowed }: SuggestionsPanelProps) {
  const { colors } = useTheme();
  const isNewConnection =
    isNewlyFollowed && profile.profileType === 'creative' && profile.securityLevel !== UnclaimedLevel;

  const outcome = t(followedBack ? 'connected' : 'invitationSent');

  return (
    <SlideIn delay={100} style={styles.panel}>
      {isNewConnection ? (
        <Alert says={outcome} style={styles.success}>
          <CheckThickIcon color={colors.successText2} size={14} />
          <Text color={colors.successText2} size={14} weight={500}>
            {outcome}
          </Text>
        </Alert>
      ) : (
        <View style={styles.space} />
      )}
      <DarkTheme>
        {isPublication(profile) ? (
          <PublisherSuggestedFollows profile={profile} />
        ) : (
          <ProfileSuggestedFollows profile={profile} />
        )}
      </DarkTheme>
    </SlideIn>
  );
}

const styles = StyleSheet.create({
  panel: { paddingTop: 5 },
  success: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    paddingTop: 10,
    paddingBottom: 15,
  },
  space: { height: 5 },
});
