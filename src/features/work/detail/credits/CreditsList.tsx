import { View } from 'react-native';

import type { Profile } from '@/domain/profile/profile';
import type { Work } from '@/domain/works/work';
import { ProfileCard } from '@/features/people/cards/ProfileCard';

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
