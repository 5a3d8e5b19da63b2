import { Pressable } from 'react-native';

import type { ApiClient } from '@/core/api/ApiClient';
import { useFetcher } from '@/core/requests/useFetcher';
import { getProfileThing } from '@/core/session/profileThing';
import { t } from '@/core/texts/translations';
import type { ProfileSlug } from '@/domain/profile/profile';
import { useToggleState } from '@/ui/controls/useToggleState';
import { LoadingContent } from '@/ui/loading/LoadingContent';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { LogOverview } from '../displays/LogEntry';
import { AdminProfileChangeLogModal } from './AdminProfileChangeLogModal';
import { fetchProfileChangeLog, getChanges, getEditorName, type ProfileChangeLog } from './profileChangeLog';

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

/** The last change of a profile; none while it loads, and where there never was one. */
export function useMostRecentChangeLogEntry({ slug }: ProfileSlug) {
  return useFetcher(fetchNewest, { slug }, { about: getProfileThing(slug) });
}

async function fetchNewest(apiClient: ApiClient, { slug }: ProfileSlug) {
  const [entry] = await fetchProfileChangeLog(apiClient, { slug, offset: 0, limit: 1 });
  return entry ?? null;
}
