import { Pressable, StyleSheet } from 'react-native';

import { t } from '@/core/texts/translations';
import type { Profile } from '@/domain/profile/profile';
import type { ProfileDupe } from '@/features/profile/profileDupe';
import { useToggleState } from '@/ui/controls/useToggleState';
import { ContentModal } from '@/ui/dialogs/ContentModal';
import { SheetTitle } from '@/ui/dialogs/SheetTitle';
import { ErrorFilledIcon } from '@/ui/icons/ErrorFilledIcon';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { AdminProfileDupeList } from './AdminProfileDupeList';

/** From here on two profiles may well be the same person's. */
const LIKELY_SCORE = 0.25;

interface AdminProfileDupeListButtonProps {
  readonly profile: Profile;
  readonly dupes: readonly ProfileDupe[];
}

/** Says that there are other profiles that look like this one, and shows them. */
export function AdminProfileDupeListButton({ profile, dupes }: AdminProfileDupeListButtonProps) {
  const { colors } = useTheme();
  const [isOpen, , open, close] = useToggleState(false);
  const label =
    dupes.length > 1 ? t('potentialDuplicates', { dupeCount: dupes.length }) : t('potentialDuplicate');
  return (
    <>
      <Pressable
        accessibilityRole="button"
        onPress={open}
        style={[styles.button, { backgroundColor: colors.panel3 }]}
      >
        {dupes.some(({ confidenceScore }) => confidenceScore > LIKELY_SCORE) ? (
          <ErrorFilledIcon color={colors.warningBg} size={16} />
        ) : null}
        <Text weight={500}>{label}</Text>
      </Pressable>
      {isOpen ? (
        <ContentModal closeOnNav header={<SheetTitle>{label}</SheetTitle>} onClose={close}>
          <AdminProfileDupeList dupes={dupes} profile={profile} />
        </ContentModal>
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    minHeight: 44,
    borderRadius: 22,
  },
});
