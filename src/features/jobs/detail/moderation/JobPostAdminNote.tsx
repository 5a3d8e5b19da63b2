import { type ComponentProps, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useApiClient } from '@/core/AppContext';
import type { FetcherResult } from '@/core/requests/useFetcher';
import { t } from '@/core/texts/translations';
import type { JobPost } from '@/domain/jobs/jobPost';
import { EditableSettingFormModal } from '@/ui/controls/EditableSettingFormModal';
import type { FormInputProps } from '@/ui/controls/Form';
import { IconButton } from '@/ui/controls/IconButton';
import { LoadedInput } from '@/ui/controls/LoadedInput';
import { Textarea } from '@/ui/controls/Textarea';
import { EditIcon } from '@/ui/icons/EditIcon';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { updateJobPostAdminNote, fetchAdminJobPost } from '../../jobPostStaffApi';

interface JobPostAdminNoteProps {
  readonly jobPostSlug: string;
  /** The post as staff read it. */
  readonly fetcher: FetcherResult<JobPost>;
}

/** What staff write down about a post for each other. */
export function JobPostAdminNote({ jobPostSlug, fetcher: { req, refresh } }: JobPostAdminNoteProps) {
  const { colors } = useTheme();
  const apiClient = useApiClient();
  const [isEditing, setIsEditing] = useState(false);
  const note = req.data && (req.data.adminNote ?? '');

  const save = async (written: string) => {
    const { adminNote: stored } = await fetchAdminJobPost(apiClient, { jobPostSlug });
    const adminNote = keepNews(written, { seen: note, stored });
    await updateJobPostAdminNote(apiClient, { jobPostSlug, adminNote });
    await refresh();
  };

  return (
    <View style={styles.row}>
      <Text color={colors.slightlyMuted} lineHeight={1.4} size={14} style={styles.note}>
        {note ? <Text weight={700}>{`${t('adminNotes')}:\n`}</Text> : null}
        {note === null ? ' ' : note || t('noAdminNotes')}
      </Text>
      <IconButton
        box={32}
        icon={EditIcon}
        label={t('editAdminNotes')}
        onPress={() => setIsEditing(true)}
        size={16}
        style={[styles.button, { borderColor: colors.outlineButtonBorder }]}
      />
      {isEditing ? (
        <EditableSettingFormModal<string>
          fields={<LoadedInput fetcher={{ req: { ...req, data: note }, refresh }} input={NoteInput} />}
          inputComponent={NoteInput}
          onClose={() => setIsEditing(false)}
          onSave={save}
          title={t('adminNotes')}
          value={note}
        />
      ) : null}
    </View>
  );
}

interface KnownNotes {
  readonly seen: string | null;
  readonly stored: string | null | undefined;
}

/** What a colleague has written since the note was read stays above it. */
function keepNews(written: string, { seen, stored }: KnownNotes): string {
  const isKnown = !stored || stored === seen || written.includes(stored);
  return isKnown ? written : `${stored}\n${written}`.trim();
}

function NoteInput(props: FormInputProps) {
  return (
    <Textarea
      {...(props as ComponentProps<typeof Textarea>)}
      accessibilityLabel={t('adminNotes')}
      autoFocus
      minHeight={120}
    />
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  note: { flex: 1 },
  button: { borderWidth: 1, borderRadius: 16 },
});
