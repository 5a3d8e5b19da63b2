import { View } from 'react-native';

import type { Profile } from '@/domain/profile/profile';
import { getAdminRoute } from '@/navigation/routeHelpers';
import { TextLink } from '@/ui/navigation/Link';
import { NiceDate } from '@/ui/theme/NiceDate';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { AdminPanel } from './AdminPanel';

/** The profiles that others had made of the member. */
export function ClaimedProfilesDisplay({
  claimedProfiles,
}: {
  readonly claimedProfiles: readonly Profile[];
}) {
  const { colors } = useTheme();
  return (
    <AdminPanel>
      {claimedProfiles.map(({ id, slug, fullName, admin }) => (
        <View key={id}>
          <TextLink {...getAdminRoute(`/profiles/${slug}`)}>
            {fullName} ({id})
          </TextLink>
          {admin?.deletedDate ? (
            <Text color={colors.muted} size={12}>
              <NiceDate date={admin.deletedDate} time />
            </Text>
          ) : null}
        </View>
      ))}
    </AdminPanel>
  );
}
