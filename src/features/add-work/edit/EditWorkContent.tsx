import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import type { LoggedInSession } from '@/core/session/session';
import { useLoggedInSession } from '@/core/session/SessionProvider';
import { t } from '@/core/texts/translations';
import { isRep } from '@/domain/profile/permissions';
import type { Work } from '@/domain/works/work';
import { useNavDimensions } from '@/navigation/navDimensions';
import { useAppInsets } from '@/platform/safeArea';
import { ActionFeedbackItem } from '@/ui/dialogs/ActionFeedbackItem';
import { Portal } from '@/ui/dialogs/Portal';
import { LoadingContent } from '@/ui/loading/LoadingContent';
import { RetryBoundary } from '@/ui/loading/RetryBoundary';
import { useScrollToFocusedInput } from '@/ui/scrolling/ScrollToFocusedInput';
import { darkColors } from '@/ui/theme/palette';
import { LightTheme } from '@/ui/theme/themes';

import { EditableWorkSetProvider } from '../set/EditableWorkSetProvider';
import { EditWorkItem, getCollectionOfOne, ONE_WORK_RULES } from './EditWorkItem';
import { useEditWorkState } from './useEditWorkState';

/** The room above a field in which the member writes. */
const FIELD_MARGIN = 40;

interface EditWorkContentProps {
  readonly work: Work;
  /** On whose behalf; the work's credits tell otherwise. */
  readonly forProfileSlug?: string | null;
}

/** One stored work to change. Every change is saved as it is made. */
export function EditWorkContent(props: EditWorkContentProps) {
  return (
    <RetryBoundary>
      <WorkEditor {...props} />
    </RetryBoundary>
  );
}

function WorkEditor({ work, forProfileSlug }: EditWorkContentProps) {
  const session = useLoggedInSession();
  const { forProfileSession, editorSession, collabs } = useEditWorkState({
    forProfileSlug: forProfileSlug || getEditingProfileSlug(session, work),
  });
  const { insets, topNavHeight, subnavHeight } = useNavDimensions();
  const [savedAt, setSavedAt] = useState<number | null>(null);
  useScrollToFocusedInput({
    alignment: 'top',
    offset: insets.top + topNavHeight + subnavHeight + FIELD_MARGIN,
  });

  return (
    <LoadingContent req={{ data: collabs && forProfileSession }}>
      {({ profile }) => (
        <>
          <EditableWorkSetProvider
            {...ONE_WORK_RULES}
            collabs={collabs ?? []}
            editorSession={editorSession}
            forProfile={profile}
            initialCollection={getCollectionOfOne(work)}
            key={profile.slug}
            purpose="edit"
          >
            <EditWorkItem onChange={() => setSavedAt(Date.now())} />
          </EditableWorkSetProvider>
          {savedAt === null ? null : <SavedToast key={savedAt} onRemove={() => setSavedAt(null)} />}
        </>
      )}
    </LoadingContent>
  );
}

/** Whoever of the member's profiles has the say on the work: the one with the copyright before the others. */
export function getEditingProfileSlug(session: LoggedInSession, work: Pick<Work, 'credits'>): string {
  const credits = work.credits
    .filter(({ canEditWork, creditedProfile }) => canEditWork && isRep(session, creditedProfile))
    .sort((a, b) => a.id - b.id);
  const credit = credits.find(({ copyrightHolder }) => copyrightHolder) ?? credits[0];
  return credit?.creditedProfile.slug ?? session.profile.slug;
}

const DURATION_MS = 3000;

/** Confirms a change for a moment. */
function SavedToast({ onRemove }: { readonly onRemove: () => void }) {
  const { top } = useAppInsets();
  const { width } = useWindowDimensions();
  return (
    <Portal zIndex={2}>
      <LightTheme>
        <View style={[styles.place, { top: top + 10, right: width / 2 - 45 }]}>
          <ActionFeedbackItem
            bg={darkColors.accent}
            color={darkColors.fg}
            duration={DURATION_MS}
            id="savedFeedback"
            message={t('saved')}
            onRemove={onRemove}
          />
        </View>
      </LightTheme>
    </Portal>
  );
}

const styles = StyleSheet.create({ place: { position: 'absolute', maxWidth: 200 } });
