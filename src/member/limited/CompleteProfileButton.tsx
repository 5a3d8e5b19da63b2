import { t } from '@/core/texts/translations';
import type { Profile } from '@/domain/profile/profile';
import type { ButtonStyle } from '@/ui/controls/SimpleButton';
import { ButtonLink } from '@/ui/navigation/ButtonLink';
import { useTheme } from '@/ui/theme/themes';

interface CompleteProfileButtonProps {
  readonly profile: Pick<Profile, 'slug' | 'profileType'>;
  readonly style?: ButtonStyle;
  readonly height?: number;
  readonly textSize?: number;
}

/** Leads to what a new profile needs most: photos, or the set-up of an organisation. */
export function CompleteProfileButton({ profile, style, height, textSize }: CompleteProfileButtonProps) {
  const { colors } = useTheme();
  const isCreative = profile.profileType === 'creative';
  return (
    <ButtonLink
      buttonStyle={style}
      height={height}
      outlineColor={colors.fgMutedTranslucent}
      params={{ slug: profile.slug, source: 'profileChecklist' }}
      routeName={isCreative ? 'add-work' : 'my-org'}
      textSize={textSize}
      textWeight={600}
    >
      {t(isCreative ? 'addPhotos' : 'completeSetup')}
    </ButtonLink>
  );
}
