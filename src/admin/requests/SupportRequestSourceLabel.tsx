import { View } from 'react-native';

import { formatLocaleDateTime } from '@/core/texts/dates';
import { camelCaseToTitleCase } from '@/core/texts/strings';
import type { Profile } from '@/domain/profile/profile';
import { getProfileRoute } from '@/navigation/routeHelpers';
import { TextLink } from '@/ui/navigation/Link';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

interface SupportRequestSourceLabelProps {
  readonly source: string;
  readonly date: number;
  readonly requesterProfile: Pick<Profile, 'slug' | 'fullName'> | null;
}

/** Where a request came from, when, and who made it. */
export function SupportRequestSourceLabel({
  source,
  date,
  requesterProfile,
}: SupportRequestSourceLabelProps) {
  const { colors } = useTheme();
  return (
    <View style={{ gap: 2 }}>
      <Text size={14}>{camelCaseToTitleCase(source)}</Text>
      <Text color={colors.mutedText} size={13}>
        {`${formatLocaleDateTime(date)} `}
        {requesterProfile ? (
          <TextLink {...getProfileRoute(requesterProfile.slug)} color={colors.accent}>
            {`(${requesterProfile.fullName})`}
          </TextLink>
        ) : null}
      </Text>
    </View>
  );
}
