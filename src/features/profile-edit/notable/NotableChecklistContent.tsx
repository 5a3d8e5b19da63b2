import { StyleSheet, View } from 'react-native';

import { useLoggedInSession, useSessionContext } from '@/core/session/SessionProvider';
import { t } from '@/core/texts/translations';
import { AddWorkModal } from '@/features/add-work/AddWorkModal';
import { ConnectedAppButtons } from '@/features/auth/connected-apps/ConnectedAppButtons';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { useToggleState } from '@/ui/controls/useToggleState';
import { getHelpCenterUrl, NOTABLE_ARTICLE_ID } from '@/ui/help/helpArticles';
import { TextLink } from '@/ui/navigation/Link';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { ProfileHeadshotQuickEdit } from '../headshot/ProfileHeadshotQuickEdit';
import { ChecklistItem } from './ChecklistItem';
import { NotableCompletionModal } from './NotableCompletionModal';
import { useNotableCompletion } from './useNotableCompletion';

export function NotableChecklistContent() {
  const session = useLoggedInSession();
  const { refreshSession } = useSessionContext();
  const { colors } = useTheme();
  const [isAdding, , add, endAdding] = useToggleState(false);
  const { done, isCelebrating, endCelebration } = useNotableCompletion(session);
  const { profile } = session;
  const refresh = async () => {
    await refreshSession();
  };

  return (
    <View style={styles.column}>
      <Text accessibilityRole="header" center size={24} weight={600}>
        {t('notableChecklist')}
      </Text>
      <Text center color={colors.semiMuted} lineHeight={1.4} size={16} style={styles.intro}>
        {t('completeTheItemsBelowToBe')}{' '}
        <TextLink href={getHelpCenterUrl(NOTABLE_ARTICLE_ID)} textDecoration="underline">
          {t('notableBadge')}
        </TextLink>
      </Text>

      <ChecklistItem
        isDone={done.instagram}
        label={t('connectYourInstagram')}
        secondaryLabel="This verifies you own the account"
      >
        <View style={styles.action}>
          <ConnectedAppButtons
            appTypes={['instagram']}
            onConnected={refresh}
            onDisconnected={refresh}
            primaryAppType="instagram"
            session={session}
          />
        </View>
      </ChecklistItem>
      <ChecklistItem isDone={done.headshot} label={t('addHeadshot')} secondaryLabel="Please use a real photo">
        <ProfileHeadshotQuickEdit
          onRemoveHeadshot={() => void refresh()}
          onSaveHeadshot={() => void refresh()}
          profile={profile}
        />
      </ChecklistItem>
      <ChecklistItem
        isDone={done.photos}
        label={t('addPortfolioPhotos')}
        secondaryLabel="Share a few of your best shots"
      >
        <View style={styles.action}>
          {done.photos ? (
            <SimpleButton onPress={add} style="outline">
              {t('addMorePhotos')}
            </SimpleButton>
          ) : (
            <SimpleButton bg={colors.invertedBg} color={colors.invertedFg} onPress={add} style="filled">
              {t('addPhotos')}
            </SimpleButton>
          )}
        </View>
      </ChecklistItem>

      {isAdding ? (
        <AddWorkModal
          allowPrivate
          forProfileSlug={profile.slug}
          onClose={endAdding}
          onPostComplete={refresh}
          source="notable"
        />
      ) : null}
      {isCelebrating ? <NotableCompletionModal onClose={endCelebration} slug={profile.slug} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  column: {
    alignSelf: 'center',
    gap: 20,
    width: '100%',
    maxWidth: 400,
    paddingHorizontal: 15,
    paddingBottom: 100,
  },
  intro: { marginTop: -10, marginBottom: 20 },
  action: { alignSelf: 'center', width: 320, maxWidth: '100%' },
});
