import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { useLoggedInSession } from '@/core/session/SessionProvider';
import { t } from '@/core/texts/translations';
import { ContentModal, type ContentModalHandle } from '@/ui/dialogs/ContentModal';
import { SheetFooter } from '@/ui/dialogs/SheetFooter';
import { Text } from '@/ui/theme/Text';

import type { ProfileBlockProps } from './ProfileBlockDialog';
import { ProfileBlockerRepList } from './ProfileBlockerRepList';

/** Lets a member block a profile in their own name and in that of everyone they represent. */
export function RepBlockModal({ profile, onRefresh, onClose }: ProfileBlockProps) {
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
