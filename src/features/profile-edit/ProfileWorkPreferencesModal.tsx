import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { useFetcher } from '@/core/requests/useFetcher';
import { t } from '@/core/texts/translations';
import type { Profile } from '@/domain/profile/profile';
import { getFirstName } from '@/domain/profile/profileNames';
import { fetchProfileWorkSettings } from '@/domain/profile/workPreferencesApi';
import { ContentModal, type ContentModalHandle } from '@/ui/dialogs/ContentModal';
import { SheetFooter } from '@/ui/dialogs/SheetFooter';
import { SheetTitle } from '@/ui/dialogs/SheetTitle';
import { LoadingContent } from '@/ui/loading/LoadingContent';
import { useTheme } from '@/ui/theme/themes';

import { ProfileWorkPreferencesContent } from './ProfileWorkPreferencesContent';

interface ProfileWorkPreferencesModalProps {
  readonly profile: Pick<Profile, 'slug' | 'fullName'>;
  readonly onClose: () => void;
}

/** The work that a member is open to, in a sheet. */
export function ProfileWorkPreferencesModal({ profile, onClose }: ProfileWorkPreferencesModalProps) {
  const { colors } = useTheme();
  const sheetRef = useRef<ContentModalHandle>(null);
  const { req, refresh } = useFetcher(fetchProfileWorkSettings, { slug: profile.slug });

  return (
    <ContentModal
      footer={<SheetFooter onDone={() => (sheetRef.current ? sheetRef.current.dismiss() : onClose())} />}
      header={
        <SheetTitle color={colors.semiMuted} size={14} weight={400}>
          {t('isOpenTo', { name: getFirstName(profile.fullName) })}
        </SheetTitle>
      }
      onClose={onClose}
      ref={sheetRef}
    >
      <View style={styles.body}>
        <LoadingContent req={{ ...req, refresh }}>
          {(settings) => <ProfileWorkPreferencesContent data={settings} />}
        </LoadingContent>
      </View>
    </ContentModal>
  );
}

const styles = StyleSheet.create({
  body: { minHeight: 280, padding: 20 },
});
