import { StyleSheet, View } from 'react-native';

import type { ApiClient } from '@/core/api/ApiClient';
import { useFetcher } from '@/core/requests/useFetcher';
import type { LoggedInSession } from '@/core/session/session';
import { t } from '@/core/texts/translations';
import type { Profile } from '@/domain/profile/profile';
import { fetchBlockStatusMap } from '@/domain/profile/profileNetworkApi';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { BlockIcon } from '@/ui/icons/BlockIcon';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { BLOCKS } from './blockApi';
import { useProfileBlocking } from './useProfileBlocking';

interface BlockerListProps {
  readonly profile: Profile;
  readonly viewerSession: LoggedInSession;
}

/** Everyone in whose name the member may block a profile, with who has done so. */
export function ProfileBlockerRepList({ profile, viewerSession }: BlockerListProps) {
  const { colors } = useTheme();
  const setBlocked = useProfileBlocking(profile);
  const { profile: viewer, detail } = viewerSession;
  const parties = { blockerSlug: viewer.slug, blockedSlug: profile.slug };
  const { req, refresh } = useFetcher(fetchStatuses, parties, { about: BLOCKS });
  const blockers = [viewer, ...(detail.managedReps ?? []).map(({ managedProfile }) => managedProfile)];

  return (
    <View style={styles.list}>
      {blockers.map(({ id, slug, fullName }) => {
        const isBlocking = req.data?.get(id) ?? false;
        const label = t(isBlocking ? 'unblock' : 'block');
        return (
          <View key={id} style={styles.row}>
            <Text numberOfLines={2} size={16} style={styles.name} weight={500}>
              {fullName}
            </Text>
            {isBlocking ? <BlockIcon color={colors.destructiveFg} size={20} /> : null}
            {req.data ? (
              <View style={styles.button}>
                <SimpleButton
                  accessibilityLabel={`${label} ${fullName}`}
                  height={36}
                  onPress={() =>
                    void setBlocked({
                      blockerSlug: slug,
                      isBlocked: !isBlocking,
                      isRep: true,
                      onChanged: refresh,
                    })
                  }
                  style="outline"
                  textSize={14}
                >
                  {label}
                </SimpleButton>
              </View>
            ) : null}
          </View>
        );
      })}
    </View>
  );
}

function fetchStatuses(
  apiClient: ApiClient,
  slugs: { readonly blockerSlug: string; readonly blockedSlug: string },
) {
  return fetchBlockStatusMap({ apiClient, ...slugs });
}

const styles = StyleSheet.create({
  list: { gap: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 44 },
  name: { flex: 1 },
  button: { width: 110 },
});
