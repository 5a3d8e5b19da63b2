import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { LoggedInSession } from '@/core/session/session';
import { t } from '@/core/texts/translations';
import { SettingsButtons } from '@/ui/controls/settings/SettingsButtons';
import { SettingsLayout } from '@/ui/controls/settings/SettingsLayout';
import { SettingsSectionTitle } from '@/ui/controls/settings/SettingsSectionTitle';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { ContentModal } from '@/ui/dialogs/ContentModal';
import { BLOCKING_ARTICLE_ID } from '@/ui/help/helpArticles';

import { HiddenPhotosModal } from './HiddenPhotosModal';
import { ManageBlockedProfiles } from './ManageBlockedProfiles';
import { ManageBlockedWorks } from './ManageBlockedWorks';

type Opened = 'profiles' | 'works' | 'hidden';

/** Whom and what a profile has blocked, and which photos it hides, each with the way back. */
export function BlockingSettings({ session }: { readonly session: LoggedInSession }) {
  const [opened, setOpened] = useState<Opened | null>(null);
  const close = () => setOpened(null);
  return (
    <SettingsLayout>
      <View style={styles.column}>
        <View style={styles.title}>
          <SettingsSectionTitle helpArticleId={BLOCKING_ARTICLE_ID}>{t('blocking')}</SettingsSectionTitle>
        </View>
        <SettingsButtons>
          <SimpleButton onPress={() => setOpened('profiles')} style="outline">
            {t('manageBlockedProfiles')}
          </SimpleButton>
          <SimpleButton onPress={() => setOpened('works')} style="outline">
            {t('manageBlockedPhotos')}
          </SimpleButton>
          <SimpleButton onPress={() => setOpened('hidden')} style="outline">
            {t('manageHiddenPhotos')}
          </SimpleButton>
        </SettingsButtons>
      </View>
      {opened === 'profiles' ? (
        <ContentModal closeOnNav onClose={close}>
          <ManageBlockedProfiles session={session} />
        </ContentModal>
      ) : null}
      {opened === 'works' ? (
        <ContentModal closeOnNav onClose={close}>
          <ManageBlockedWorks session={session} />
        </ContentModal>
      ) : null}
      {opened === 'hidden' ? <HiddenPhotosModal onClose={close} profile={session.profile} /> : null}
    </SettingsLayout>
  );
}

const styles = StyleSheet.create({
  column: { maxWidth: 400, gap: 30 },
  title: { paddingLeft: 10 },
});
