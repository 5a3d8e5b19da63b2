import { type ReactNode, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { ContentModal, type ContentModalHandle } from '@/ui/dialogs/ContentModal';
import { SheetFooter } from '@/ui/dialogs/SheetFooter';
import { Text } from '@/ui/theme/Text';
import { DarkTheme } from '@/ui/theme/themes';

import { ProfileList, type ProfileListProps } from './ProfileList';

interface ProfileListModalProps extends ProfileListProps {
  readonly title: ReactNode;
  /** Stands under the title. */
  readonly introContent?: ReactNode;
  readonly closeOnNav?: boolean;
  readonly onClose: () => void;
}

/** A list of people in a sheet, page by page. */
export function ProfileListModal(props: ProfileListModalProps) {
  const { title, introContent, closeOnNav, onClose, ...listProps } = props;
  const sheetRef = useRef<ContentModalHandle>(null);

  return (
    <DarkTheme>
      <ContentModal
        accessibilityLabel={typeof title === 'string' ? title : undefined}
        closeOnNav={closeOnNav}
        handleScroll={false}
        header={
          <View style={styles.header}>
            {typeof title === 'string' ? (
              <Text accessibilityRole="header" center size={14} weight={500}>
                {title}
              </Text>
            ) : (
              title
            )}
            {introContent}
          </View>
        }
        onClose={onClose}
        ref={sheetRef}
        topSnapPoint="85%"
      >
        <View style={styles.list}>
          <ProfileList {...listProps} />
        </View>
        <SheetFooter onDone={() => sheetRef.current?.dismiss()} />
      </ContentModal>
    </DarkTheme>
  );
}

const styles = StyleSheet.create({
  header: { paddingHorizontal: 20, paddingTop: 24, paddingBottom: 16 },
  list: { flex: 1 },
});
