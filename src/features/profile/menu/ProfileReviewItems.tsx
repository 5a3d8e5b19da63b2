import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useApiClient } from '@/core/AppContext';
import { sendOrRefresh } from '@/core/requests/refusals';
import { t } from '@/core/texts/translations';
import { ApprovedLevel } from '@/core/vocabulary/enums';
import type { Profile } from '@/domain/profile/profile';
import { approveProfile, rejectProfile } from '@/domain/profile/profileModerationApi';
import { CheckboxWithLabel } from '@/ui/controls/Checkbox';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { ActionSheetItem } from '@/ui/dialogs/ActionSheetModal';
import { showAlertDialog } from '@/ui/dialogs/alertDialogs';
import { ShortModal } from '@/ui/dialogs/ShortModal';
import { showActionFeedback } from '@/ui/dialogs/showActionFeedback';
import { CheckThinIcon } from '@/ui/icons/CheckThinIcon';
import { IdCardIcon } from '@/ui/icons/IdCardIcon';
import { XThinIcon } from '@/ui/icons/XThinIcon';
import { NiceError } from '@/ui/loading/NiceError';
import { useTheme } from '@/ui/theme/themes';

interface ProfileReviewItemsProps {
  readonly profile: Profile;
  readonly onRefresh: () => void;
  /** Closes the whole menu. */
  readonly onClose: () => void;
}

/** How staff decide about a new member. */
export function ProfileReviewItems({ profile, onRefresh, onClose }: ProfileReviewItemsProps) {
  const apiClient = useApiClient();
  const { theme, colors } = useTheme();
  const [isRejecting, setIsRejecting] = useState(false);
  const [sendEmail, setSendEmail] = useState(true);
  const [isSending, setIsSending] = useState(false);
  if (profile.securityLevel >= ApprovedLevel) return null;

  const decide = async (send: () => Promise<void>, message: string) => {
    try {
      await sendOrRefresh(send, onRefresh);
      onRefresh();
      showActionFeedback({ type: 'info', message });
    } catch (error) {
      void showAlertDialog({ theme, message: <NiceError error={error} /> });
    }
  };
  const approve = () => void decide(() => approveProfile(apiClient, profile), t('profileApproved'));
  const reject = async () => {
    setIsSending(true);
    await decide(() => rejectProfile(apiClient, { ...profile, sendEmail }), t('profileRejected'));
    onClose();
  };

  return (
    <>
      <ActionSheetItem
        icon={IdCardIcon}
        routeName="admin"
        routeParams={{ subpath: `/portfolio-review/${profile.slug}` }}
        secondary
      >
        {t('profileReview')}
      </ActionSheetItem>
      <ActionSheetItem icon={CheckThinIcon} onSelect={approve} secondary>
        {t('approve')}
      </ActionSheetItem>
      <ActionSheetItem closeSheet={false} icon={XThinIcon} onSelect={() => setIsRejecting(true)} secondary>
        {`${t('reject')}...`}
      </ActionSheetItem>
      {isRejecting ? (
        <ShortModal
          accessibilityLabel={t('reject')}
          height="auto"
          onClose={() => setIsRejecting(false)}
          zIndex={3}
        >
          {(close) => (
            <View style={styles.content}>
              <CheckboxWithLabel checked={sendEmail} onChange={setSendEmail}>
                {t('sendEmailToUser')}
              </CheckboxWithLabel>
              <View style={styles.buttons}>
                <SimpleButton
                  bg={colors.destructiveFg}
                  disabled={isSending}
                  loading={isSending}
                  onPress={() => void reject()}
                  style="filled"
                >
                  {t(sendEmail ? 'reject' : 'silentReject')}
                </SimpleButton>
                <SimpleButton onPress={close} style="outline">
                  {t('cancel')}
                </SimpleButton>
              </View>
            </View>
          )}
        </ShortModal>
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({
  content: { gap: 25, padding: 30, paddingTop: 40 },
  buttons: { gap: 10 },
});
