import { memo, type ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import type { Profile } from '@/domain/profile/profile';
import { hasLeftPelgra } from '@/domain/profile/profileRules';
import { Hoverable } from '@/ui/controls/Hoverable';
import { showAlertDialog } from '@/ui/dialogs/alertDialogs';
import { ProfileLink } from '@/ui/navigation/ProfileLink';

import { ProfileCardButtons, type ProfileCardButtonsProps } from './ProfileCardButtons';
import { ProfileCardInfo, type ProfileCardInfoProps } from './ProfileCardInfo';

type ShownInfo = Pick<
  ProfileCardInfoProps,
  | 'nameSuffix'
  | 'specialtyName'
  | 'hideRing'
  | 'hideSpecialty'
  | 'hideAgency'
  | 'customInfo'
  | 'logoWidth'
  | 'logoHeight'
>;

export interface ProfileCardProps extends ShownInfo, Omit<ProfileCardButtonsProps, 'isHovered'> {
  readonly paddingLeft?: number;
  readonly paddingRight?: number;
  /** In place of opening the profile. */
  readonly onSelectProfile?: (profile: Profile) => void;
  /** In place of the card's own buttons. */
  readonly renderButtons?: (isHovered: boolean, profile: Profile) => ReactNode;
}

/** One profile in a list, with what can be done about it. */
export const ProfileCard = memo(function ProfileCard(props: ProfileCardProps) {
  if (!props.unobstrusiveButtons) return <ProfileCardInnerContent {...props} isHovered />;
  return <Hoverable>{(isHovered) => <ProfileCardInnerContent {...props} isHovered={isHovered} />}</Hoverable>;
});

function ProfileCardInnerContent(props: ProfileCardProps & { readonly isHovered: boolean }) {
  const { profile, paddingLeft = 10, paddingRight = 15, isHovered, renderButtons } = props;
  return (
    <View style={[styles.row, { paddingRight }]}>
      <CardPress onSelectProfile={props.onSelectProfile} paddingLeft={paddingLeft} profile={profile}>
        <ProfileCardInfo
          customInfo={props.customInfo}
          hideAgency={props.hideAgency}
          hideRing={props.hideRing}
          hideSpecialty={props.hideSpecialty}
          logoHeight={props.logoHeight}
          logoWidth={props.logoWidth}
          nameSuffix={props.nameSuffix}
          profile={profile}
          specialtyName={props.specialtyName}
        />
      </CardPress>
      {hasLeftPelgra(profile) ? null : renderButtons ? (
        renderButtons(isHovered, profile)
      ) : (
        <ProfileCardButtons {...props} />
      )}
    </View>
  );
}

interface CardPressProps extends Pick<ProfileCardProps, 'profile' | 'onSelectProfile'> {
  readonly paddingLeft: number;
  readonly children: ReactNode;
}

/** The part of the row that stands for the profile: it opens the profile, or says why it can't. */
function CardPress({ profile, onSelectProfile, paddingLeft, children }: CardPressProps) {
  const pressProps = {
    style: [styles.info, { paddingLeft }],
    children,
  };
  if (hasLeftPelgra(profile)) {
    return <Pressable accessibilityRole="button" {...pressProps} onPress={() => explainAbsence(profile)} />;
  }
  if (onSelectProfile) {
    return <Pressable accessibilityRole="button" {...pressProps} onPress={() => onSelectProfile(profile)} />;
  }
  return <ProfileLink {...pressProps} slug={profile.slug} />;
}

function explainAbsence({ deletedDate }: Profile) {
  void showAlertDialog(
    deletedDate
      ? { title: t('profileRemoved'), message: t('profileRemovedDescription') }
      : { title: t('profileUnavailable'), message: t('profileUnavailableDescription') },
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  info: { flex: 1, paddingVertical: 8 },
});
