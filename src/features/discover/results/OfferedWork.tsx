import type { ProfileWithWork } from '@/domain/profile/profileCollections';
import { WorkPreferencesButton } from '@/features/profile-edit/work-preferences/WorkPreferencesButton';
import { useTheme } from '@/ui/theme/themes';

interface OfferedWorkProps {
  readonly member: ProfileWithWork;
  /** The inner spacing of the card. */
  readonly padding: number;
}

/** Which work a member of the results is open to. */
export function OfferedWork({ member: { profile, serviceOfferings = [] }, padding }: OfferedWorkProps) {
  const { colors } = useTheme();
  const offers = (wanted: boolean) =>
    serviceOfferings.length > 0 ? serviceOfferings.some(({ isPaid }) => isPaid === wanted) : null;
  return (
    <WorkPreferencesButton
      color={colors.profileContext}
      containerStyle={{
        marginTop: -padding / 2,
        paddingTop: padding / 2,
        paddingBottom: padding,
        paddingHorizontal: padding,
      }}
      paidProjects={offers(true)}
      profile={profile}
      textSize={12}
      unpaidCollaborations={offers(false)}
    />
  );
}
