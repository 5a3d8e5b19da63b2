import { type ReactNode, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Input } from '@/ui/controls/Input';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { ActionSheetItem, ActionSheetModal, ActionSheetSeparator } from '@/ui/dialogs/ActionSheetModal';
import { ContentModal, ContentModalFlatList } from '@/ui/dialogs/ContentModal';
import { PositionedOverlay } from '@/ui/dialogs/PositionedOverlay';
import { ShortModal } from '@/ui/dialogs/ShortModal';
import { SimpleModal } from '@/ui/dialogs/SimpleModal';
import { DownloadIcon } from '@/ui/icons/DownloadIcon';
import { EditIcon } from '@/ui/icons/EditIcon';
import { LockIcon } from '@/ui/icons/LockIcon';
import { XThinIcon } from '@/ui/icons/XThinIcon';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { Example } from './Example';

type Draw = (close: () => void) => ReactNode;

export function Sheets() {
  return (
    <>
      <Example name="sheets">
        <View style={styles.column}>
          <Opener label="Open sheet">{(close) => <TeamSheet onClose={close} />}</Opener>
          <Opener label="Open long list">{(close) => <ListSheet onClose={close} />}</Opener>
          <Opener label="Open short sheet">
            {(close) => (
              <ShortModal accessibilityLabel="Short sheet" onClose={close}>
                <Paragraph>A short sheet is as wide as a phone at most.</Paragraph>
              </ShortModal>
            )}
          </Opener>
          <Opener label="Open actions">{(close) => <Actions onClose={close} />}</Opener>
          <Opener label="Open full screen">
            {(close) => (
              <SimpleModal accessibilityLabel="Full screen" onClose={close} showCloseButton>
                <Paragraph>It covers all of the screen.</Paragraph>
              </SimpleModal>
            )}
          </Opener>
        </View>
      </Example>
      <Example name="a panel beside its button">
        <PanelOpener />
      </Example>
    </>
  );
}

function Opener({ label, children }: { readonly label: string; readonly children: Draw }) {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <SimpleButton onPress={() => setIsOpen(true)} style="outline">
        {label}
      </SimpleButton>
      {isOpen ? children(() => setIsOpen(false)) : null}
    </>
  );
}

function TeamSheet({ onClose }: { readonly onClose: () => void }) {
  return (
    <ContentModal
      footer={
        <View style={styles.footer}>
          <Opener label="Open another sheet">
            {(close) => (
              <ContentModal header={<Title>Second sheet</Title>} onClose={close} topSnapPoint="50%">
                <Paragraph>It lies over the first one.</Paragraph>
              </ContentModal>
            )}
          </Opener>
        </View>
      }
      header={<Title>First sheet</Title>}
      onClose={onClose}
    >
      <View style={styles.fields}>
        <Input accessibilityLabel="Note" placeholder="Note" />
        {Array.from({ length: 12 }, (_, index) => (
          <Paragraph key={index}>Everyone in the team sees the mood board and the call sheet.</Paragraph>
        ))}
        <Input accessibilityLabel="Last note" placeholder="Last note" />
      </View>
    </ContentModal>
  );
}

function ListSheet({ onClose }: { readonly onClose: () => void }) {
  const items = Array.from({ length: 500 }, (_, index) => index + 1);
  return (
    <ContentModal
      handleScroll={false}
      header={<Title>500 members</Title>}
      onClose={onClose}
      topSnapPoint="90%"
    >
      <ContentModalFlatList
        data={items}
        keyExtractor={String}
        renderItem={({ item }) => <Paragraph>{`Member ${item}`}</Paragraph>}
      />
    </ContentModal>
  );
}

function Actions({ onClose }: { readonly onClose: () => void }) {
  return (
    <ActionSheetModal onClose={onClose} subtitle="By Mirela Petrosian" title="Harbour, Early">
      <ActionSheetItem emphasized icon={EditIcon}>
        Edit Credits
      </ActionSheetItem>
      <ActionSheetItem icon={DownloadIcon}>Download</ActionSheetItem>
      <ActionSheetItem icon={LockIcon}>Remove from the portfolio of everybody in the team</ActionSheetItem>
      <ActionSheetSeparator />
      <ActionSheetItem destructive icon={XThinIcon}>
        Delete
      </ActionSheetItem>
      <ActionSheetItem icon={LockIcon} secondary>
        Report
      </ActionSheetItem>
    </ActionSheetModal>
  );
}

function PanelOpener() {
  const { colors } = useTheme();
  const buttonRef = useRef<View>(null);
  const [isOpen, setIsOpen] = useState(false);
  return (
    <View collapsable={false} ref={buttonRef} style={styles.panelButton}>
      <SimpleButton onPress={() => setIsOpen(true)} style="outline">
        Open panel
      </SimpleButton>
      {isOpen ? (
        <PositionedOverlay contentWidth={260} onClose={() => setIsOpen(false)} triggerViewRef={buttonRef}>
          <View style={[styles.panel, { backgroundColor: colors.panel1 }]}>
            <Paragraph>It goes away with Back, or when the page scrolls.</Paragraph>
          </View>
        </PositionedOverlay>
      ) : null}
    </View>
  );
}

function Title({ children }: { readonly children: string }) {
  return (
    <Text accessibilityRole="header" center size={18} style={styles.title} weight={600}>
      {children}
    </Text>
  );
}

function Paragraph({ children }: { readonly children: string }) {
  return (
    <Text lineHeight={1.4} size={16} style={styles.paragraph}>
      {children}
    </Text>
  );
}

const styles = StyleSheet.create({
  column: { gap: 8 },
  fields: { paddingHorizontal: 20 },
  title: { padding: 20 },
  paragraph: { padding: 20 },
  footer: { padding: 20 },
  panelButton: { width: 200 },
  panel: { width: 260, borderRadius: 12 },
});
