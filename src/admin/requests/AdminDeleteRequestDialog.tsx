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
import { LoadingContent } from '@/ui/loading/LoadingContent';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { AdminProfileDeleteChecklistInfo } from './AdminProfileDeleteChecklistInfo';
import { BasicDeleteRequestDisplay } from './BasicDeleteRequestDisplay';
import { ConfirmButtons } from './ConfirmButtons';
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
  if (!deleteRequest) return t('profileDeleteRequest');
  return t(deleteRequest.requestStatus === 'processing_completed' ? 'profileIsRemoved' : 'profileIsQueued');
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
            {t('close')}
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
          {t('deleteRequestExists')}
        </Text>
        <Text color={colors.destructiveFg} lineHeight={1.4} size={14}>
          {t('bypassQueueHint')}
        </Text>
        <ConfirmButtons
          label={t(info.canBeDeleted ? 'delete' : 'clearAndLock')}
          onCancel={onClose}
          onConfirm={onProceed}
        />
      </View>
    );
  }
  const longLabel = isForReview ? 'approveDeleteRequest' : 'addDeleteRequest';
  const shortLabel = isForReview ? 'approve' : 'addDeleteRequestShort';
  return (
    <>
      <ContentModalScrollView style={styles.scroll}>
        <AdminProfileDeleteChecklistInfo deleteRequest={null} info={info} showDeleteRequestInfo />
      </ContentModalScrollView>
      <ConfirmButtons label={t(isMobile ? shortLabel : longLabel)} onCancel={onClose} onConfirm={onProceed} />
    </>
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
