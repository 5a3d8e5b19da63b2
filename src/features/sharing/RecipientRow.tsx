import { StyleSheet, View } from 'react-native';

import { useApiClient } from '@/core/AppContext';
import { useSubmitRequest } from '@/core/requests/useSubmitRequest';
import { useLoggedInSession } from '@/core/session/SessionProvider';
import { t } from '@/core/texts/translations';
import { trackContentShare } from '@/core/tracking/tracking';
import { sendProfileMessageOnce } from '@/domain/messages/sendProfileMessage';
import type { Profile } from '@/domain/profile/profile';
import { ProfileSearchResult } from '@/features/people/search/ProfileSearchResult';
import { useWaitFor } from '@/ui/controls/openParts';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { Spinner2 } from '@/ui/controls/Spinner2';
import { useTellUnseen } from '@/ui/dialogs/useTellUnseen';
import { ChevronRightIcon } from '@/ui/icons/ChevronRightIcon';
import { ConversationLink } from '@/ui/navigation/ConversationLink';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { ignoreFailure } from './nativeShare';
import type { SentContent } from './SendToList';

interface RecipientRowProps {
  readonly profile: Profile;
  readonly content: SentContent;
}

/** Somebody to send a link to, and how far that is. */
export function RecipientRow({ profile, content }: RecipientRowProps) {
  const apiClient = useApiClient();
  const session = useLoggedInSession();
  const { colors } = useTheme();
  const [request, submit] = useSubmitRequest<true>();
  const waitFor = useWaitFor();
  const tellUnseen = useTellUnseen();
  const { contentType, contentSlug, contentUrl } = content;

  /** Gives whether it arrived: the sheet stays open where it didn't. */
  const send = async () => {
    const error = await submit(async () => {
      await sendProfileMessageOnce(apiClient, {
        from: session.profile,
        slug: profile.slug,
        body: contentUrl,
      });
      return true;
    });
    if (error) {
      tellUnseen(t('linkToNameNotSent', { name: profile.fullName }));
      return false;
    }
    trackContentShare(apiClient, {
      contentType,
      slug: contentSlug,
      shareType: 'pelgraMessage',
      shareParams: { otherProfileSlug: profile.slug },
    }).catch(ignoreFailure);
    return true;
  };

  return (
    <View style={styles.row}>
      <View accessible style={styles.profile}>
        <ProfileSearchResult circleHeadshot colors={colors} profile={profile} />
      </View>
      <View style={styles.action}>
        {request.loading ? (
          <Spinner2 />
        ) : request.error ? (
          <Text center color={colors.inputError} size={14}>
            {t('failed')}
          </Text>
        ) : request.data ? (
          <ConversationLink otherSlug={profile.slug} slug={session.profile.slug}>
            <View style={styles.chat}>
              <Text size={14} weight={500}>
                {t('viewChat')}
              </Text>
              <ChevronRightIcon color={colors.fg} size={10} />
            </View>
          </ConversationLink>
        ) : (
          <SimpleButton
            accessibilityLabel={`${t('send')} ${profile.fullName}`}
            height={32}
            onPress={() => waitFor(send())}
            style="primary"
            textSize={14}
          >
            {t('send')}
          </SimpleButton>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingHorizontal: 20, paddingVertical: 8 },
  profile: { flex: 1 },
  action: { width: 100, minHeight: 32, justifyContent: 'center' },
  chat: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 4, minHeight: 44 },
});
