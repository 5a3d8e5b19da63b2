import { Fragment } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { useSession } from '@/core/session/SessionProvider';
import { t } from '@/core/texts/translations';
import { canEditWork } from '@/domain/profile/permissions';
import type { Credit, Work } from '@/domain/works/work';
import { isPublication } from '@/domain/works/workCredits';
import { EditWorkModal } from '@/features/add-work/EditWorkModal';
import { ProfileCard } from '@/features/people/cards/ProfileCard';
import { UnverifiedHeadshot } from '@/features/people/headshot/UnverifiedHeadshot';
import { useRedirectIfLoggedOut } from '@/member/login/useRedirectIfLoggedOut';
import { useAdminModeToggle } from '@/member/staff/useAdminModeToggle';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { useToggleState } from '@/ui/controls/useToggleState';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { useCreditCards } from './credits/useCreditCards';
import { WardrobeCredits } from './credits/WardrobeCredits';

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

/** Stands for somebody whom only members get to see. */
export function HiddenCreditItem({ credit }: { readonly credit: Credit }) {
  const { colors } = useTheme();
  const redirect = useRedirectIfLoggedOut();
  return (
    <Pressable
      accessibilityRole="button"
      onPress={() => redirect({ source: 'viewCredit' })}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      <View style={styles.headshot}>
        <UnverifiedHeadshot size={44} />
      </View>
      <View style={styles.texts}>
        <Text size={14} weight={500}>
          [Hidden]
        </Text>
        <Text color={colors.semiMuted} size={12}>
          {credit.specialtyNames.join(', ')}
          <Text color={colors.muted}> · Join to reveal</Text>
        </Text>
      </View>
    </Pressable>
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
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingVertical: 8, paddingLeft: 24 },
  headshot: { width: 48, alignItems: 'center' },
  texts: { flex: 1 },
  pressed: { opacity: 0.6 },
});
