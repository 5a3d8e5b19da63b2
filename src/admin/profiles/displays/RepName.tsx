import { t } from '@/core/texts/translations';
import type { Profile } from '@/domain/profile/profile';
import { getAdminRoute } from '@/navigation/routeHelpers';
import { LockIcon } from '@/ui/icons/LockIcon';
import { TextLink } from '@/ui/navigation/Link';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

interface RepNameProps {
  readonly profile: Pick<Profile, 'id' | 'fullName' | 'locked'>;
  readonly isOwner?: boolean;
}

/** One end of "speaks for": a member or an organisation, leading to its page for staff. */
export function RepName({ profile, isOwner }: RepNameProps) {
  const { colors } = useTheme();
  return (
    <Text>
      <TextLink {...getAdminRoute(`/profile/${profile.id}`)} textDecoration="underline">
        {profile.fullName}
      </TextLink>
      {isOwner ? ` (${t('owner')})` : ''}
      {profile.locked ? (
        <>
          {' '}
          <LockIcon color={colors.fg} size={13} />
        </>
      ) : null}
    </Text>
  );
}
