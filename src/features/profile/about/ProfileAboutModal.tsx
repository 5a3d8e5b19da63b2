import { StyleSheet, View } from 'react-native';

import type { WorkPreferenceSettings } from '@/domain/profile/workPreferences';
import { getOffersAsShown } from '@/domain/profile/workPreferenceTexts';
import { ProfileWorkPreferencesContent } from '@/features/profile-edit/ProfileWorkPreferencesContent';
import { ContentModal } from '@/ui/dialogs/ContentModal';
import { SheetFooter } from '@/ui/dialogs/SheetFooter';
import { SheetTitle } from '@/ui/dialogs/SheetTitle';
import { useTheme } from '@/ui/theme/themes';

import { ProfileAbout, type ProfileAboutProps } from './ProfileAbout';
import { useWorkPrefsFetcher } from './useWorkPrefsFetcher';

interface ProfileAboutModalProps extends Omit<ProfileAboutProps, 'showBioFiller' | 'workPrefsContent'> {
  /** Where the caller has them already. */
  readonly workPrefs?: WorkPreferenceSettings | null;
  readonly onClose: () => void;
}

/** Everything about a person, in a sheet. */
export function ProfileAboutModal({ workPrefs, onClose, onSelectGenre, ...about }: ProfileAboutModalProps) {
  const { colors, isMobile } = useTheme();
  const { req } = useWorkPrefsFetcher(workPrefs ? null : about.profile.slug);
  const settings = workPrefs ?? (req.data && getOffersAsShown(req.data, about.detail));
  return (
    <ContentModal
      footer={(dismiss) => <SheetFooter onDone={dismiss} />}
      header={
        <SheetTitle color={colors.semiMuted} size={14} numberOfLines={1} weight={400}>
          {about.profile.fullName}
        </SheetTitle>
      }
      onClose={onClose}
    >
      {(dismiss) => (
        <View style={styles.body}>
          <ProfileAbout
            {...about}
            onSelectGenre={(slug) => {
              onSelectGenre?.(slug);
              dismiss();
            }}
            showBioFiller={isMobile === true}
            workPrefsContent={
              settings && (settings.paidProjects || settings.unpaidCollaborations) ? (
                <View style={[styles.preferences, { borderColor: colors.divider }]}>
                  <ProfileWorkPreferencesContent data={settings} />
                </View>
              ) : (
                <></>
              )
            }
          />
        </View>
      )}
    </ContentModal>
  );
}

const styles = StyleSheet.create({
  body: { padding: 20, paddingBottom: 40 },
  preferences: { borderBottomWidth: 1 },
});
