import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { useAppInsets } from '@/platform/safeArea';
import { ContentModal, type ContentModalHandle } from '@/ui/dialogs/ContentModal';
import { DoneButton } from '@/ui/dialogs/SheetFooter';
import { Text } from '@/ui/theme/Text';

import {
  ProfileHeadshotQuickEdit,
  type ProfileHeadshotQuickEditProps,
} from './headshot/ProfileHeadshotQuickEdit';

interface ProfileHeadshotQuickEditModalProps extends ProfileHeadshotQuickEditProps {
  readonly onClose: () => void;
}

/** A member's headshot in a sheet, to choose, change or remove. */
export function ProfileHeadshotQuickEditModal({ onClose, ...editor }: ProfileHeadshotQuickEditModalProps) {
  const sheetRef = useRef<ContentModalHandle>(null);
  const { bottom } = useAppInsets();

  return (
    <ContentModal
      footer={
        <View style={[styles.footer, { paddingBottom: 20 + bottom }]}>
          <DoneButton onDone={() => sheetRef.current?.dismiss()} />
        </View>
      }
      header={
        <Text accessibilityRole="header" center size={14} style={styles.header} weight={500}>
          {t('headshot')}
        </Text>
      }
      onClose={onClose}
      ref={sheetRef}
      topSnapPoint="60%"
    >
      <View style={styles.editor}>
        <ProfileHeadshotQuickEdit {...editor} />
      </View>
    </ContentModal>
  );
}

const styles = StyleSheet.create({
  header: { padding: 20 },
  editor: { alignSelf: 'center', width: 350, maxWidth: '100%', paddingHorizontal: 15, paddingBottom: 30 },
  footer: { paddingHorizontal: 15 },
});
