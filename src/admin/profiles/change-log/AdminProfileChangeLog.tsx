import { Pressable } from 'react-native';

import { t } from '@/core/texts/translations';
import type { ProfileSlug } from '@/domain/profile/profile';
import { useToggleState } from '@/ui/controls/useToggleState';
import { LoadingContent } from '@/ui/theme/LoadingContent';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { LogOverview } from '../displays/LogEntry';
import { AdminProfileChangeLogModal } from './AdminProfileChangeLogModal';
import { getChanges, getEditorName, type ProfileChangeLog } from './profileChangeLog';
import { useMostRecentChangeLogEntry } from './useMostRecentChangeLogEntry';

/** The last change of a profile; a press shows them all. */
export function AdminProfileChangeLog({ slug }: ProfileSlug) {
  const { colors } = useTheme();
  const { req, refresh } = useMostRecentChangeLogEntry({ slug });
  const [isOpen, toggle, , close] = useToggleState(false);
  return (
    <>
      <LoadingContent
        placeholder={
          <Text color={colors.semiMuted} size={12}>
            {t('noChanges')}
          </Text>
        }
        req={{ ...req, refresh }}
      >
        {(entry) => (
          <Pressable accessibilityRole="button" onPress={toggle}>
            <ProfileChangeLogOverview entry={entry} />
          </Pressable>
        )}
      </LoadingContent>
      {isOpen ? <AdminProfileChangeLogModal onClose={close} slug={slug} /> : null}
    </>
  );
}

export const ProfileChangeLogOverview = ({ entry }: { readonly entry: ProfileChangeLog }) => (
  <LogOverview date={entry.dateCreated} heading={getEditorName(entry)}>
    {getChanges(entry).map(({ id, name }) => (
      <Text key={id}>· {name}</Text>
    ))}
  </LogOverview>
);
