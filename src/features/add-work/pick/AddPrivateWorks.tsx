import { t } from '@/core/texts/translations';
import type { Profile } from '@/domain/profile/profile';
import type { Work } from '@/domain/works/work';
import { ButtonIcon } from '@/ui/controls/ButtonIcon';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { PrivateIcon } from '@/ui/icons/PrivateIcon';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { WorkSelectTrigger } from './WorkSelectTrigger';

interface AddPrivateWorksProps {
  readonly profile: Profile;
  readonly excludeWorkSlugs: readonly string[];
  readonly disabled: boolean;
  readonly loading: boolean;
  readonly isSmall?: boolean;
  readonly onSelect: (works: readonly Work[]) => void;
}

/** The second choice below an upload: photos that the profile has kept to itself so far. */
export function AddPrivateWorks(props: AddPrivateWorksProps) {
  const { profile, excludeWorkSlugs, disabled, loading, isSmall, onSelect } = props;
  const { colors } = useTheme();
  return (
    <>
      <Text center color={colors.mutedText} size={14}>
        {t('orAddFrom')}
      </Text>
      <WorkSelectTrigger
        excludeWorkSlugs={excludeWorkSlugs}
        onSelect={onSelect}
        profile={profile}
        worksType="private"
      >
        {(open) => (
          <SimpleButton
            disabled={disabled}
            extraContent={
              <ButtonIcon>
                <PrivateIcon color={colors.fg} size={18} />
              </ButtonIcon>
            }
            height={isSmall ? 40 : undefined}
            loading={loading}
            onPress={open}
            style="outline"
            textSize={isSmall ? 14 : undefined}
          >
            {t('privateWork')}
          </SimpleButton>
        )}
      </WorkSelectTrigger>
    </>
  );
}
