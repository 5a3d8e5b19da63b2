import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { UnderlineButton } from '@/ui/controls/UnderlineButton';
import { BottomInsetSpacer } from '@/ui/dialogs/BottomInsetSpacer';
import { ShortModal } from '@/ui/dialogs/ShortModal';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

interface CopyLinkSheetProps {
  readonly title: string;
  readonly text: string;
  /** The sheet closes after it. */
  readonly onCopy: () => Promise<void>;
  readonly onClose: () => void;
}

/** Offers a link to pass on. */
export function CopyLinkSheet({ title, text, onCopy, onClose }: CopyLinkSheetProps) {
  const { colors } = useTheme();
  return (
    <ShortModal accessibilityLabel={title} height="auto" onClose={onClose}>
      {(close) => (
        <View style={styles.content}>
          <Text accessibilityRole="header" center lineHeight={1.3} numberOfLines={2} size={20} weight={600}>
            {title}
          </Text>
          <Text center color={colors.semiMuted} lineHeight={1.4} size={16}>
            {text}
          </Text>
          <View style={styles.buttons}>
            <SimpleButton onPress={() => void onCopy().finally(close)} style="primary">
              {t('copyLink')}
            </SimpleButton>
            <UnderlineButton onPress={close}>{t('close')}</UnderlineButton>
          </View>
          <BottomInsetSpacer />
        </View>
      )}
    </ShortModal>
  );
}

const styles = StyleSheet.create({
  content: { gap: 15, paddingHorizontal: 30, paddingTop: 35 },
  buttons: { gap: 10, marginTop: 10, marginBottom: 15 },
});
