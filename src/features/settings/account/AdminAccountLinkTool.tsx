import { useRef, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { useApiClient } from '@/core/AppContext';
import { useSubmitRequest } from '@/core/requests/useSubmitRequest';
import { t } from '@/core/texts/translations';
import { linkAccounts } from '@/domain/profile/accountApi';
import type { Profile } from '@/domain/profile/profile';
import { ProfileSelector } from '@/features/people/search/ProfileSelector';
import { useAppInsets } from '@/platform/safeArea';
import { Field } from '@/ui/controls/Field';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { showAlertDialog } from '@/ui/dialogs/alertDialogs';
import { ContentModal, type ContentModalHandle } from '@/ui/dialogs/ContentModal';
import { SheetTitle } from '@/ui/dialogs/SheetTitle';
import { showActionFeedback } from '@/ui/dialogs/showActionFeedback';
import { PlusCircleOutlineIcon } from '@/ui/icons/PlusCircleOutlineIcon';
import { EvenlySplitRow } from '@/ui/theme/EvenlySplitRow';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

interface AdminAccountLinkToolProps {
  readonly profile: Profile;
  readonly onLink?: () => void;
}

/** With it, staff put another profile under this one's login. What they chose outlasts the sheet. */
export function AdminAccountLinkTool({ profile, onLink }: AdminAccountLinkToolProps) {
  const apiClient = useApiClient();
  const { colors } = useTheme();
  const { bottom } = useAppInsets();
  const sheetRef = useRef<ContentModalHandle>(null);
  const [isOpen, setIsOpen] = useState(false);
  const [chosen, setChosen] = useState<Profile | null>(null);
  const [{ loading, error }, submit] = useSubmitRequest();

  const closeSheet = () => sheetRef.current?.dismiss();

  async function link({ slug: otherSlug }: Profile) {
    const failure = await submit(() => linkAccounts(apiClient, { slug: profile.slug, otherSlug }));
    if (failure) {
      void showAlertDialog({ title: t('unableToLinkAccounts'), message: failure.message });
      return;
    }
    if (onLink) onLink();
    closeSheet();
    showActionFeedback({ type: 'info', message: t('accountLinked') });
  }

  return (
    <>
      <Pressable accessibilityRole="button" onPress={() => setIsOpen(true)} style={styles.opener}>
        <PlusCircleOutlineIcon color={colors.fg} size={15} />
        <Text size={15} weight={500}>
          {t('linkAccount')}
        </Text>
      </Pressable>
      {isOpen ? (
        <ContentModal
          footer={
            <View style={[styles.footer, { paddingBottom: 10 + bottom }]}>
              <EvenlySplitRow spacer={10}>
                <SimpleButton disabled={loading} onPress={closeSheet} style="outline">
                  {t('cancel')}
                </SimpleButton>
                <SimpleButton
                  disabled={!chosen || loading || error !== null}
                  loading={loading}
                  onPress={() => chosen && void link(chosen)}
                  style="primary"
                >
                  {t('link')}
                </SimpleButton>
              </EvenlySplitRow>
            </View>
          }
          header={<SheetTitle>{t('linkAccount')}</SheetTitle>}
          onClose={() => setIsOpen(false)}
          ref={sheetRef}
        >
          <View style={styles.content}>
            <Field label={t('linkAccountWith', { profileName: profile.fullName })}>
              <ProfileSelector defaultProfile={chosen} onChange={setChosen} searchBySlug />
            </Field>
          </View>
        </ContentModal>
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({
  opener: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    minHeight: 44,
    marginTop: 20,
    paddingHorizontal: 10,
  },
  content: { minHeight: 300, padding: 20 },
  footer: { paddingTop: 10, paddingHorizontal: 20 },
});
