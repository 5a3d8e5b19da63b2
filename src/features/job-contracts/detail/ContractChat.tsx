import { StyleSheet, View } from 'react-native';

import { Piece } from '@/core/Piece';
import { useLoggedInSession } from '@/core/session/SessionProvider';
import type { JobPost } from '@/domain/jobs/jobPost';
import type { Profile } from '@/domain/profile/profile';
import { hasLeftPelgra } from '@/domain/profile/profileRules';
import { useProfileDetailFetcher } from '@/domain/profile/useProfileDetailFetcher';
import { JobProfileCard } from '@/features/people/cards/JobProfileCard';
import { LoadingContent } from '@/ui/loading/LoadingContent';
import { ProfileLink } from '@/ui/navigation/ProfileLink';
import { LightTheme, useTheme } from '@/ui/theme/themes';

import { getChatSubject } from './getChatSubject';
import type { ContractSides } from './useContractConversation';

interface ContractChatProps extends ContractSides {
  readonly jobPost: JobPost;
  /** Null while it is being looked for. */
  readonly conversationId: number | null;
  /** Why it was not found. */
  readonly error: Error | null;
  readonly onRetry: () => Promise<void>;
}

/** What the two sides of a contract say to each other. */
export function ContractChat(props: ContractChatProps) {
  return (
    <LightTheme>
      <Chat {...props} />
    </LightTheme>
  );
}

function Chat(props: ContractChatProps) {
  const { jobPost, contract, isClient, own, other, conversationId } = props;
  const { colors } = useTheme();
  const viewerSession = useLoggedInSession();
  const { data: profile, ...profileRequest } = useProfileDetailFetcher(
    own.slug,
    own.id === viewerSession.profile.id ? viewerSession.profile : null,
    { revalidate: false, updateViewerSession: false },
  );

  return (
    <View style={[styles.chat, { backgroundColor: colors.bg }]}>
      {isClient ? <Applicant profile={other} /> : null}
      {conversationId !== null && profile ? (
        <Piece
          view="ConversationDetail"
          conversationId={conversationId}
          initialMessageText={null}
          key={conversationId}
          otherSlug={other.slug}
          profile={profile}
          profileDetail={profile.detail ?? null}
          {...getChatSubject(contract, jobPost)}
          showHeader={false}
          showMessageBar={false}
          showRelatedContentActivity
          showRelatedContentHeader={false}
          viewerSession={viewerSession}
        />
      ) : (
        <LoadingContent
          onRetry={() => Promise.all([props.onRetry(), profileRequest.refresh({ revalidate: false })])}
          req={{ data: null, error: props.error ?? profileRequest.error }}
          style={styles.center}
        >
          {() => null}
        </LoadingContent>
      )}
    </View>
  );
}

function Applicant({ profile }: { readonly profile: Profile }) {
  const { colors } = useTheme();
  const card = (
    <JobProfileCard
      headshotSize={40}
      infoSize={12}
      nameSize={13}
      profile={profile}
      showInstagramFollowerCount
    />
  );
  return (
    <View style={[styles.applicant, { borderColor: colors.divider }]}>
      {hasLeftPelgra(profile) ? card : <ProfileLink slug={profile.slug}>{card}</ProfileLink>}
    </View>
  );
}

const styles = StyleSheet.create({
  chat: { flex: 1, width: '100%', maxWidth: 800, alignSelf: 'center' },
  applicant: { paddingHorizontal: 15, paddingVertical: 8, borderBottomWidth: 1 },
  center: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
