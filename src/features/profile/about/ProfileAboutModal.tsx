import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { ProfileWorkPreferencesContent } from '@/features/profile-edit/ProfileWorkPreferencesContent';
import { ContentModal, type ContentModalHandle } from '@/ui/dialogs/ContentModal';
import { SheetFooter } from '@/ui/dialogs/SheetFooter';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import type { WorkPreferenceSettings } from '../workPreferences';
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
  const sheetRef = useRef<ContentModalHandle>(null);
  const { req } = useWorkPrefsFetcher(workPrefs ? null : about.profile.slug);
  const settings = workPrefs ?? req.data;
  const close = () => (sheetRef.current ? sheetRef.current.dismiss() : onClose());

  return (
    <ContentModal
      footer={<SheetFooter onDone={close} />}
      header={
        <View style={styles.header}>
          <Text accessibilityRole="header" center color={colors.semiMuted} numberOfLines={1} size={14}>
            {about.profile.fullName}
          </Text>
        </View>
      }
      onClose={onClose}
      ref={sheetRef}
    >
      <View style={styles.body}>
        <ProfileAbout
          {...about}
          onSelectGenre={(slug) => {
            onSelectGenre?.(slug);
            close();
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
    </ContentModal>
  );
}

const styles = StyleSheet.create({
  header: { paddingHorizontal: 40, paddingVertical: 15 },
  body: { padding: 20, paddingBottom: 40 },
  preferences: { borderBottomWidth: 1 },
});
