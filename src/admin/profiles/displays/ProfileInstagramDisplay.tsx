import { View } from 'react-native';

import { t } from '@/core/texts/translations';
import { normalizeContactInfo } from '@/domain/links/contactLinks';
import type { Profile, ProfileContact } from '@/domain/profile/profile';
import { TextLink } from '@/ui/navigation/Link';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

interface ProfileInstagramDisplayProps {
  readonly profile: Pick<Profile, 'instagramUrl' | 'detail'>;
  readonly color?: string;
  readonly size?: number;
}

export function ProfileInstagramDisplay({ profile, color, size = 14 }: ProfileInstagramDisplayProps) {
  const { colors } = useTheme();
  const contact = profile.detail?.contact;
  if (!contact?.instagram || !profile.instagramUrl) {
    return (
      <Text color={colors.muted} size={size}>
        {t('none')}
      </Text>
    );
  }
  return (
    <View>
      <TextLink color={color ?? colors.fg} href={normalizeContactInfo(contact).instagram} size={size}>
        {profile.instagramUrl}
      </TextLink>
      <ConnectedMark contact={contact} />
    </View>
  );
}

/** For an account that the member has shown to be theirs. */
export function ConnectedMark({ contact }: { readonly contact: ProfileContact }) {
  const { colors } = useTheme();
  if (!contact.instagramVerified) return null;
  return (
    <Text color={colors.successText} size={12}>
      {t('connected').toLowerCase()}
    </Text>
  );
}
