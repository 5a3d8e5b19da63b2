import { use } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { useLoggedInSession } from '@/core/session/SessionProvider';
import { t } from '@/core/texts/translations';
import type { ProfileSearchEntry } from '@/domain/profile/buildProfileSearchResults';
import { getCleanName } from '@/domain/profile/profileNames';
import { ProfileSearchResult } from '@/features/people/search/ProfileSearchResult';
import { useProfileNameSearch } from '@/features/people/search/useProfileNameSearch';
import { useRecentCollaborators } from '@/features/people/search/useRecentCollaborators';
import { useNavDimensions } from '@/navigation/navDimensions';
import { useRested } from '@/ui/controls/useRested';
import { ModalPortal } from '@/ui/dialogs/ModalPortal';
import { NiceError } from '@/ui/loading/NiceError';
import { KeyboardAvoidingView } from '@/ui/scrolling/KeyboardAvoidingView';
import { ScrollView } from '@/ui/scrolling/ScrollView';
import { getTransparentColor } from '@/ui/theme/palette';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { MentionContext } from './MentionContext';

const TYPING_PAUSE_MS = 50;
/** Of an input with one line of text. */
const INPUT_HEIGHT = 95;

interface MentionSuggestion {
  /** The profile's slug. */
  readonly id: string;
  readonly name: string;
}

export interface MentionSuggestionsProps {
  /** What was typed after the "@"; absent while no mention is being typed. */
  readonly keyword?: string;
  readonly onSuggestionPress: (suggestion: MentionSuggestion) => void;
}

/** The members to choose from while a mention is being typed, over everything but the comment's input. */
export function MentionResultList({ keyword, onSuggestionPress }: MentionSuggestionsProps) {
  const { profile: viewer } = useLoggedInSession();
  const { insets, topNavHeight } = useNavDimensions();
  const { colors } = useTheme();
  const context = use(MentionContext);
  const [text] = useRested(keyword, TYPING_PAUSE_MS);
  const search = useProfileNameSearch({
    viewer,
    text: text ?? '',
    showEmptyResults: true,
    isCreditSearch: false,
    collabs: useRecentCollaborators(viewer.slug),
    otherProfiles: context && [...context.teamProfiles, ...context.commentAuthors],
    excludeBlocked: true,
    excludeProfileIds: [viewer.id],
    maxResults: 20,
  });
  if (text === undefined) return null;
  const backdrop = {
    marginBottom: Math.max(INPUT_HEIGHT, context?.inputHeight ?? 0),
    paddingTop: insets.top + topNavHeight + 50,
    backgroundColor: getTransparentColor(colors.modalBackdrop, 180),
  };

  return (
    <ModalPortal>
      <KeyboardAvoidingView style={styles.area}>
        <View style={[styles.backdrop, backdrop]}>
          <View style={[styles.panel, { backgroundColor: colors.bg }]}>
            <ScrollView keyboardShouldPersistTaps="always">
              <MentionResults {...search} onSuggestionPress={onSuggestionPress} text={text} />
            </ScrollView>
          </View>
        </View>
      </KeyboardAvoidingView>
    </ModalPortal>
  );
}

interface MentionResultsProps extends Pick<MentionSuggestionsProps, 'onSuggestionPress'> {
  readonly text: string;
  readonly results: readonly ProfileSearchEntry[] | null;
  readonly loading: boolean;
  readonly error: Error | null;
  readonly retry: () => void;
}

function MentionResults(props: MentionResultsProps) {
  const { text, results, loading, error, retry, onSuggestionPress } = props;
  const { colors } = useTheme();
  if (error) {
    return <NiceError buttonLabel={t('retry')} error={error} onButtonPress={retry} />;
  }
  if (!loading && text && results?.length === 0) {
    return (
      <Text center color={colors.mutedText} size={18} style={styles.noResults}>
        {t('noResults')}
      </Text>
    );
  }
  return results?.map(({ profile }, index) => (
    <Pressable
      accessibilityLabel={profile.fullName}
      accessibilityRole="button"
      key={profile.id}
      onPress={() => onSuggestionPress({ id: profile.slug, name: getCleanName(profile.fullName) })}
      style={[styles.row, index > 0 && { borderTopWidth: 1, borderTopColor: colors.divider }]}
    >
      <ProfileSearchResult colors={colors} profile={profile} />
    </Pressable>
  ));
}

const styles = StyleSheet.create({
  area: { flex: 1, pointerEvents: 'box-none' },
  backdrop: { flex: 1 },
  panel: { flex: 1, borderTopLeftRadius: 12, borderTopRightRadius: 12, overflow: 'hidden' },
  row: { paddingVertical: 10, paddingHorizontal: 15 },
  noResults: { padding: 30 },
});
