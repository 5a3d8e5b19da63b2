import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { useApiClient } from '@/core/AppContext';
import { normalizeError } from '@/core/errors';
import { change } from '@/core/requests/changes';
import { useLoggedInSession } from '@/core/session/SessionProvider';
import { t } from '@/core/texts/translations';
import type { Profile } from '@/domain/profile/profile';
import {
  deleteProfileAdminNote,
  type ProfileAdminNote,
  updateProfileAdminNote,
} from '@/domain/profile/staffProfileApi';
import { Spinner2 } from '@/ui/controls/Spinner2';
import { useUnsavedChangesPrompt } from '@/ui/controls/useUnsavedChangesPrompt';
import { showConfirmDialog } from '@/ui/dialogs/alertDialogs';
import { PlusThinIcon } from '@/ui/icons/PlusThinIcon';
import { LoadingContent } from '@/ui/loading/LoadingContent';
import { NiceError } from '@/ui/loading/NiceError';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { addNoteOnce, getNotesThing } from './addNoteOnce';
import { ProfileAdminNoteDisplay } from './ProfileAdminNoteDisplay';
import { ProfileAdminNoteFormModal } from './ProfileAdminNoteFormModal';
import { useProfileAdminNotes } from './useProfileAdminNotes';

interface ProfileAdminNotesProps {
  readonly profile: Pick<Profile, 'slug'>;
  /** What the caller knows already, and reads again. */
  readonly notes?: readonly ProfileAdminNote[];
}

/** What staff tell each other about a profile. */
export function ProfileAdminNotes({ profile, notes: initialNotes }: ProfileAdminNotesProps) {
  const { slug } = profile;
  const apiClient = useApiClient();
  const viewerSession = useLoggedInSession();
  const { colors, theme } = useTheme();
  const { req, reload, removeNote, fail } = useProfileAdminNotes(profile, initialNotes);
  const [form, setForm] = useState<{ readonly note: ProfileAdminNote | null } | null>(null);
  const [, setIsDirty] = useUnsavedChangesPrompt(false);

  function closeForm() {
    setForm(null);
    setIsDirty(false);
  }

  async function save(note: string) {
    const id = form?.note?.id;
    if (id) await change(getNotesThing(slug), () => updateProfileAdminNote(apiClient, { id, note }));
    else await addNoteOnce(apiClient, { profileSlug: slug, note, authorId: viewerSession.profile.id });
    setIsDirty(false);
    reload();
  }

  async function remove(note: ProfileAdminNote) {
    await showConfirmDialog({
      theme,
      title: t('removeNote'),
      message: t('removeNoteDesc'),
      confirmLabel: t('remove'),
      confirmColor: colors.destructiveFg,
      onConfirm: () =>
        change(getNotesThing(slug), () => deleteProfileAdminNote(apiClient, { profileAdminNote: note })).then(
          () => removeNote(note),
          (error: unknown) => fail(normalizeError(error)),
        ),
    });
  }

  return (
    <LoadingContent
      onRetry={reload}
      placeholder={<SmallSpinner />}
      req={{ data: req.data, error: req.data ? null : req.error }}
    >
      {(notes) => (
        <View style={styles.notes}>
          <Pressable
            accessibilityRole="button"
            hitSlop={{ top: 12, bottom: 8, right: 40 }}
            onPress={() => setForm({ note: null })}
            style={styles.add}
          >
            <PlusThinIcon color={colors.accent} size={14} />
            <Text color={colors.accent}>{t('addNote')}</Text>
          </Pressable>
          {req.error ? <NiceError buttonLabel={t('retry')} error={req.error} onButtonPress={reload} /> : null}
          {notes.map((note) => (
            <ProfileAdminNoteDisplay
              key={note.id}
              note={note}
              onDelete={(one) => void remove(one)}
              onEdit={(one) => setForm({ note: one })}
              viewerSession={viewerSession}
            />
          ))}
          {form ? (
            <ProfileAdminNoteFormModal
              editingNote={form.note}
              onChange={() => setIsDirty(true)}
              onClose={closeForm}
              onSave={save}
              slug={slug}
            />
          ) : null}
        </View>
      )}
    </LoadingContent>
  );
}

function SmallSpinner() {
  return (
    <View style={styles.spinner}>
      <Spinner2 />
    </View>
  );
}

const styles = StyleSheet.create({
  notes: { gap: 12 },
  add: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: 6 },
  spinner: { width: 40, height: 40, justifyContent: 'center', opacity: 0.5 },
});
