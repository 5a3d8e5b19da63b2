import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import type { Profile } from '@/domain/profile/profile';
import type {
  AdminProfileSupportRequest,
  DeleteProfileInfo,
} from '@/features/account-deletion/supportRequest';
import { useAppInsets } from '@/platform/safeArea';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { ContentModal, ContentModalScrollView } from '@/ui/dialogs/ContentModal';
import { EvenlySplitRow } from '@/ui/theme/EvenlySplitRow';
import { LoadingContent } from '@/ui/theme/LoadingContent';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { AdminProfileDeleteChecklistInfo } from './AdminProfileDeleteChecklistInfo';
import { BasicDeleteRequestDisplay } from './BasicDeleteRequestDisplay';
import { DeleteConfirmDialog } from './DeleteConfirmDialog';
import { useAdminDeleteRequestFetcher } from './useAdminDeleteRequestFetcher';
import { useDeleteInfoFetcher } from './useDeleteInfoFetcher';

interface AdminDeleteRequestDialogProps {
  readonly profile: Profile;
  readonly onClose: () => void;
  /** Told once something was done. */
  readonly onDeleteConfirm?: () => void;
}

/** Where staff have a profile deleted, and see whether it is to be already. */
export function AdminDeleteRequestDialog({
  profile,
  onClose,
  onDeleteConfirm,
}: AdminDeleteRequestDialogProps) {
  const { bottom } = useAppInsets();
  const { req: requestReq } = useAdminDeleteRequestFetcher({ profile });
  const { req: infoReq } = useDeleteInfoFetcher(profile.slug);
  const deleteRequest = requestReq.data;
  // The last question is about what staff saw: it goes when a colleague makes or calls off a request meanwhile.
  const subject = deleteRequest?.id ?? 'new';
  const [confirmed, setConfirmed] = useState<typeof subject | null>(null);
  // Whether there is a request decides what can be done: until that is known, nothing can.
  const isKnown = deleteRequest !== null || !requestReq.loading;

  return (
    <ContentModal
      handleScroll={false}
      header={
        <Text accessibilityRole="header" center size={16} style={styles.title} weight={600}>
          {getTitle(deleteRequest)}
        </Text>
      }
      onClose={onClose}
      topSnapPoint="85%"
    >
      <View style={[styles.content, { paddingBottom: 15 + bottom }]}>
        <LoadingContent
          noViewWrapperWhenLoaded
          req={{ data: isKnown ? infoReq.data : null, error: infoReq.error }}
        >
          {(info) => (
            <DialogBody
              deleteRequest={deleteRequest}
              info={info}
              onClose={onClose}
              onProceed={() => setConfirmed(subject)}
            />
          )}
        </LoadingContent>
      </View>
      {confirmed === subject && infoReq.data ? (
        <DeleteConfirmDialog
          checklistInfo={infoReq.data}
          deleteRequest={deleteRequest}
          onClose={() => setConfirmed(null)}
          onConfirm={() => {
            onDeleteConfirm?.();
            onClose();
          }}
          profile={profile}
        />
      ) : null}
    </ContentModal>
  );
}

function getTitle(deleteRequest: AdminProfileSupportRequest | null): string {
  if (!deleteRequest) return 'Profile Delete Reqest';
  return deleteRequest.requestStatus === 'processing_completed'
    ? 'Profile Removed'
    : 'Profile Already Queued for Removal';
}

interface DialogBodyProps {
  readonly info: DeleteProfileInfo;
  readonly deleteRequest: AdminProfileSupportRequest | null;
  readonly onClose: () => void;
  readonly onProceed: () => void;
}

function DialogBody({ info, deleteRequest, onClose, onProceed }: DialogBodyProps) {
  const { colors, isMobile } = useTheme();
  const isForReview = info.expectedRequestStatus === 'review_required';

  if (deleteRequest?.requestStatus === 'processing_completed') {
    return (
      <View style={styles.body}>
        <BasicDeleteRequestDisplay deleteRequest={deleteRequest} fontSize={16} />
        <View style={styles.close}>
          <SimpleButton onPress={onClose} style="outline">
            Close
          </SimpleButton>
        </View>
      </View>
    );
  }
  if (deleteRequest) {
    return (
      <View style={styles.body}>
        <BasicDeleteRequestDisplay deleteRequest={deleteRequest} fontSize={16} />
        <View style={[styles.divider, { backgroundColor: colors.divider }]} />
        <Text color={colors.destructiveFg} lineHeight={1.4} size={14}>
          A delete request has already been created for this profile and final removal will be handled by the
          processor. The profile is no longer publicly visible or accessible by the member.
        </Text>
        <Text color={colors.destructiveFg} lineHeight={1.4} size={14}>
          If it is necessary to remove the profile immediately and bypass the processor, proceed to finalize
          the account removal (not recommended). Otherwise, click Cancel.
        </Text>
        <Buttons
          cancelLabel="Cancel"
          label={info.canBeDeleted ? 'Delete' : 'Clear and Lock'}
          onCancel={onClose}
          onPress={onProceed}
        />
      </View>
    );
  }
  const longLabel = isForReview ? 'Approve Delete Request' : 'Add Delete Request';
  const shortLabel = isForReview ? 'Approve' : 'Add Request';
  return (
    <>
      <ContentModalScrollView style={styles.scroll}>
        <AdminProfileDeleteChecklistInfo deleteRequest={null} info={info} showDeleteRequestInfo />
      </ContentModalScrollView>
      <Buttons
        cancelLabel={t('cancel')}
        label={isMobile ? shortLabel : longLabel}
        onCancel={onClose}
        onPress={onProceed}
      />
    </>
  );
}

interface ButtonsProps {
  readonly cancelLabel: string;
  readonly label: string;
  readonly onCancel: () => void;
  readonly onPress: () => void;
}

function Buttons({ cancelLabel, label, onCancel, onPress }: ButtonsProps) {
  const { colors } = useTheme();
  return (
    <EvenlySplitRow spacer={10}>
      <SimpleButton onPress={onCancel} style="outline">
        {cancelLabel}
      </SimpleButton>
      <SimpleButton bg={colors.destructiveFg} onPress={onPress} style="filled">
        {label}
      </SimpleButton>
    </EvenlySplitRow>
  );
}

const styles = StyleSheet.create({
  title: { paddingVertical: 12, paddingHorizontal: 40 },
  content: { flex: 1, gap: 15, paddingHorizontal: 20 },
  scroll: { flex: 1 },
  body: { gap: 20, paddingTop: 10 },
  divider: { height: 1 },
  close: { width: 200, alignSelf: 'center' },
});
