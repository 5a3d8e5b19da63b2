import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';

import { useSession } from '@/core/session/SessionProvider';
import { t } from '@/core/texts/translations';
import { canEditWork } from '@/domain/profile/permissions';
import type { Work } from '@/domain/works/work';
import { isPublication } from '@/domain/works/workCredits';
import { EditWorkModal } from '@/features/add-work/EditWorkModal';
import { ProfileCard } from '@/features/people/cards/ProfileCard';
import { useAdminModeToggle } from '@/member/staff/useAdminModeToggle';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { useToggleState } from '@/ui/controls/useToggleState';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { OriginalPosterMark } from './credits/OriginalPosterMark';
import { useCreditCards } from './credits/useCreditCards';
import { WardrobeCredits } from './credits/WardrobeCredits';
import { HiddenCreditItem } from './HiddenCreditItem';

interface SidebarCreditsProps {
  readonly work: Work;
  /** Loads the work again. */
  readonly onRefresh: (slug: string) => unknown;
}

/** Everyone who made the work in focus. */
export function SidebarCredits({ work, onRefresh }: SidebarCreditsProps) {
  const session = useSession();
  const { colors } = useTheme();
  const [isAdminMode] = useAdminModeToggle();
  const [isEditing, , startEditing, endEditing] = useToggleState(false);
  const { credits, nonPublicCredits, getCardProps, modals } = useCreditCards({
    work,
    ownsAll: isAdminMode === true,
    getPosterMark: ({ creditedProfile }) => (
      <OriginalPosterMark afterLogo={creditedProfile.profileType === 'organization'} />
    ),
    onRefresh,
  });
  const isLastPublication = (index: number) => {
    const next = credits[index + 1];
    return next && isPublication(credits[index]!.creditedProfile) && !isPublication(next.creditedProfile);
  };

  return (
    <View>
      <View style={styles.heading}>
        <Text accessibilityRole="header" size={20} weight={600}>
          {t('credits')}
        </Text>
        {canEditWork(session, work) ? (
          <View style={styles.edit}>
            <SimpleButton height={36} onPress={startEditing} style="outline" textSize={14}>
              {t('edit')}
            </SimpleButton>
          </View>
        ) : null}
      </View>
      {credits.map((credit, index) => (
        <Fragment key={credit.id}>
          <ProfileCard {...getCardProps(credit)} unobstrusiveButtons />
          {isLastPublication(index) ? (
            <View style={[styles.divider, { backgroundColor: colors.divider }]} />
          ) : null}
        </Fragment>
      ))}
      <WardrobeCredits text={work.wardrobeCreditsText} />
      {nonPublicCredits.map((credit) => (
        <HiddenCreditItem credit={credit} key={credit.id} />
      ))}
      {modals}
      {isEditing ? <EditWorkModal onClose={endEditing} workSlug={work.slug} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingTop: 20, // clear of the screen's own buttons
    paddingBottom: 8,
    paddingHorizontal: 15,
  },
  edit: { width: 60 },
  divider: { height: 1, marginHorizontal: 15, marginVertical: 8 },
});
