import { View } from 'react-native';

import type { OrgSettings, Profile } from '@/domain/profile/profile';
import { getAdminRoute } from '@/navigation/routeHelpers';
import { TextLink } from '@/ui/navigation/Link';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

interface OrgPrimaryContactInfoProps {
  readonly org: Pick<Profile, 'id'>;
  readonly settings: Pick<OrgSettings, 'contactName' | 'contactEmail'>;
}

/** Whom to turn to about an organisation. */
export function OrgPrimaryContactInfo({ org, settings }: OrgPrimaryContactInfoProps) {
  const { colors } = useTheme();
  return (
    <View>
      {settings.contactName ? (
        <TextLink {...getAdminRoute(`/profile/${org.id}`)} textDecoration="underline">
          {settings.contactName}
        </TextLink>
      ) : null}
      <Text color={colors.semiMuted}>{settings.contactEmail}</Text>
    </View>
  );
}
