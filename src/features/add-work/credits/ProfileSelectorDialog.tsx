import { Pressable, StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import type { Collaborator } from '@/domain/profile/collaborator';
import type { Profile } from '@/domain/profile/profile';
import type { Credit } from '@/domain/works/work';
import type { AggregatedCredit } from '@/domain/works/workCredits';
import type { ProfileChoice } from '@/features/people/search/ProfileAutocomplete';
import { IconButton } from '@/ui/controls/IconButton';
import { ContentModal } from '@/ui/dialogs/ContentModal';
import { XThinIcon } from '@/ui/icons/XThinIcon';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { CreditSearchInput } from './CreditSearchInput';
import { EditableCreditProfileInfo } from './EditableCreditProfileInfo';

interface ProfileSelectorDialogProps {
  readonly viewer: Profile;
  readonly collabs?: readonly Collaborator[] | null;
  readonly aggCredits?: readonly AggregatedCredit[] | null;
  readonly credits: readonly Credit[];
  readonly onChoose: (choice: ProfileChoice) => void;
  readonly onClose: () => void;
}

/** Asks who stands at a point of the photo. */
export function ProfileSelectorDialog(props: ProfileSelectorDialogProps) {
  const { credits, onChoose, onClose, ...searchProps } = props;
  const { colors } = useTheme();
  return (
    <ContentModal accessibilityLabel={t('addCredit')} onClose={onClose}>
      {(dismiss: () => void) => (
        <View style={styles.content}>
          <View style={styles.search}>
            <View style={styles.input}>
              <CreditSearchInput {...searchProps} autoFocus onChange={onChoose} />
            </View>
            <IconButton icon={XThinIcon} label={t('close')} onPress={dismiss} size={18} />
          </View>
          <Text color={colors.mutedText} size={14}>
            {t('orTagAnExistingCredit')}
          </Text>
          {credits.map(({ id, creditedProfile, specialtyNames }) => (
            <Pressable accessibilityRole="button" key={id} onPress={() => onChoose(creditedProfile)}>
              <EditableCreditProfileInfo profile={creditedProfile} specialtyNames={specialtyNames} />
            </Pressable>
          ))}
        </View>
      )}
    </ContentModal>
  );
}

const styles = StyleSheet.create({
  content: { minHeight: 400, gap: 10, padding: 20 },
  search: { flexDirection: 'row', gap: 15 },
  input: { flex: 1 },
});
