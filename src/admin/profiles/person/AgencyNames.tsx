import { View } from 'react-native';

import { t } from '@/core/texts/translations';
import type { Profile } from '@/domain/profile/profile';
import { getProfileRoute } from '@/navigation/routeHelpers';
import { TextLink } from '@/ui/navigation/Link';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

interface AgencyNamesProps {
  /** What the member once typed, before agencies had profiles. */
  readonly legacyName?: string | null;
  readonly agencies: readonly Profile[];
}

export function AgencyNames({ legacyName, agencies }: AgencyNamesProps) {
  const { colors } = useTheme();
  return (
    <View style={{ gap: 4 }}>
      {legacyName ? (
        <Text>
          {legacyName}
          <Text color={colors.semiMuted}>{` ${t('legacyName')}`}</Text>
        </Text>
      ) : null}
      {agencies.map(({ slug, fullName }) => (
        <TextLink key={slug} {...getProfileRoute(slug)} textDecoration="underline">
          {fullName}
        </TextLink>
      ))}
    </View>
  );
}
