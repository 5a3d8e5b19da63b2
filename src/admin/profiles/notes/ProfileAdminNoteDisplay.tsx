import { StyleSheet, View } from 'react-native';

import type { LoggedInSession } from '@/core/session/session';
import { timeAgo } from '@/core/texts/dates';
import { t } from '@/core/texts/translations';
import { useAsTimePasses } from '@/core/texts/useAsTimePasses';
import type { ProfileAdminNote } from '@/domain/profile/staffProfileApi';
import { IconButton } from '@/ui/controls/IconButton';
import { EditIcon } from '@/ui/icons/EditIcon';
import { XThinIcon } from '@/ui/icons/XThinIcon';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { LogTime } from '../displays/LogEntry';

interface ProfileAdminNoteDisplayProps {
  readonly note: ProfileAdminNote;
  readonly viewerSession: LoggedInSession;
  readonly onEdit: (note: ProfileAdminNote) => void;
  readonly onDelete: (note: ProfileAdminNote) => void;
}

/** One note. Only who wrote it may change it. */
export function ProfileAdminNoteDisplay(props: ProfileAdminNoteDisplayProps) {
  const { note, viewerSession, onEdit, onDelete } = props;
  const { createdByProfile, dateCreated, dateUpdated } = note;
  const { colors } = useTheme();
  const age = useAsTimePasses(() => timeAgo({ date: dateUpdated }).toLowerCase());
  return (
    <View style={[styles.note, { borderTopColor: colors.divider }]}>
      <View style={styles.head}>
        <View style={styles.author}>
          <Text weight={600}>
            {createdByProfile.fullName}
            {dateUpdated === dateCreated ? null : (
              <Text color={colors.semiMuted} weight={400}>
                {` · ${t('editedAgo', { time: age })}`}
              </Text>
            )}
          </Text>
          <LogTime date={dateCreated} />
        </View>
        {createdByProfile.id === viewerSession.profile.id ? (
          <>
            <IconButton
              box={36}
              icon={EditIcon}
              label={t('editNote')}
              onPress={() => onEdit(note)}
              size={16}
            />
            <IconButton
              box={36}
              icon={XThinIcon}
              label={t('remove')}
              onPress={() => onDelete(note)}
              size={12}
            />
          </>
        ) : null}
      </View>
      <Text lineHeight={1.4}>{note.note}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  note: { gap: 6, maxWidth: 600, paddingTop: 10, borderTopWidth: 1 },
  head: { flexDirection: 'row' },
  author: { flex: 1 },
});
