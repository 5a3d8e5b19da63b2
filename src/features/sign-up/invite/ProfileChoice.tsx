import type { Profile } from '@/domain/profile/profile';
import { getCleanName } from '@/domain/profile/profileNames';
import { ChoiceButton } from '@/ui/controls/ChoiceButton';
import { ProfileIcon } from '@/ui/icons/ProfileIcon';
import { LightTheme, useTheme } from '@/ui/theme/themes';

/** A name for the visitor to recognise as their own. */
export function ProfileChoice({ profile }: { readonly profile: Profile }) {
  return (
    <LightTheme>
      <ChoiceButton icon={<PersonIcon />} label={getCleanName(profile.fullName)} />
    </LightTheme>
  );
}

function PersonIcon() {
  return <ProfileIcon color={useTheme().colors.semiMuted} size={22} />;
}
