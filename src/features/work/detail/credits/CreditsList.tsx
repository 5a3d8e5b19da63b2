import { View } from 'react-native';

import { ProfileCard } from '@/features/profile/cards/ProfileCard';
import type { Profile } from '@/features/profile/profile';

import type { Work } from '../../work';
import { OriginalPosterMark } from './OriginalPosterMark';
import { useCreditCards } from './useCreditCards';
import { WardrobeCredits } from './WardrobeCredits';

interface CreditsListProps {
  readonly work: Work;
  /** In place of opening the profile. */
  readonly onSelectProfile?: (profile: Profile) => void;
  readonly onRefresh?: (slug: string) => unknown;
}

/** Everyone who made a work, one row each. */
export function CreditsList({ work, onSelectProfile, onRefresh }: CreditsListProps) {
  const { credits, getCardProps, modals } = useCreditCards({
    work,
    getPosterMark: ({ creditedProfile }) => (
      <OriginalPosterMark afterLogo={creditedProfile.profileType === 'organization'} />
    ),
    onRefresh,
  });

  return (
    <View>
      {credits.map((credit) => (
        <ProfileCard {...getCardProps(credit)} key={credit.id} onSelectProfile={onSelectProfile} />
      ))}
      <WardrobeCredits text={work.wardrobeCreditsText} />
      {modals}
    </View>
  );
}
