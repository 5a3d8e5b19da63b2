import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { InvariantError } from '@/core/errors';
import { useLoggedInSession } from '@/core/session/SessionProvider';
import { t } from '@/core/texts/translations';
import type { Profile } from '@/domain/profile/profile';
import type { Work } from '@/domain/works/work';
import { ContentModal, type ContentModalHandle } from '@/ui/dialogs/ContentModal';
import { SheetFooter } from '@/ui/dialogs/SheetFooter';
import { Text } from '@/ui/theme/Text';

import { ProfileBlockDialog, type ProfileBlockProps } from './ProfileBlockDialog';
import { ProfileBlockerRepList } from './ProfileBlockerRepList';
import { WorkBlockDialog } from './WorkBlockDialog';

type BlockContent =
  | {
      readonly type: 'work';
      readonly work: Work;
      /** Where the work was opened from. */
      readonly collectionId: string | null;
    }
  | {
      readonly type: 'profile';
      readonly profile: Profile;
      /** Loads again what the caller shows. */
      readonly onRefresh: () => unknown;
    };

interface ContentBlockModalProps {
  readonly content: BlockContent;
  readonly onClose: () => void;
}

/** Blocks a photo or a profile, or takes that back. */
export function ContentBlockModal({ content, onClose }: ContentBlockModalProps) {
  const session = useLoggedInSession();
  if (content.type === 'work') {
    return <WorkBlockDialog collectionId={content.collectionId} onClose={onClose} work={content.work} />;
  }
  if (!content.profile) throw new InvariantError('Missing profile');
  const BlockView = session.detail.managedReps?.length ? RepBlockModal : ProfileBlockDialog;
  return <BlockView onClose={onClose} onRefresh={content.onRefresh} profile={content.profile} />;
}

/** Lets a member block a profile in their own name and in that of everyone they represent. */
function RepBlockModal({ profile, onRefresh, onClose }: ProfileBlockProps) {
  const session = useLoggedInSession();
  const sheetRef = useRef<ContentModalHandle>(null);
  const title = t('blockProfileName', { name: profile.fullName });

  return (
    <ContentModal
      accessibilityLabel={title}
      footer={<SheetFooter onDone={() => sheetRef.current?.dismiss()} />}
      onClose={() => {
        onRefresh();
        onClose();
      }}
      ref={sheetRef}
    >
      <View style={styles.content}>
        <Text accessibilityRole="header" center size={20} weight={600}>
          {title}
        </Text>
        <Text center lineHeight={1.4} size={16}>
          {t('blockAsRepDescription')}
        </Text>
        <ProfileBlockerRepList profile={profile} viewerSession={session} />
      </View>
    </ContentModal>
  );
}

const styles = StyleSheet.create({ content: { gap: 20, padding: 25 } });
