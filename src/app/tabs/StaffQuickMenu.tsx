import { StyleSheet, View } from 'react-native';

import { AdminQuickMenu } from '@/admin/moderation/AdminQuickMenu';
import { t } from '@/core/texts/translations';
import { useAppInsets } from '@/platform/safeArea';
import { SimpleModal } from '@/ui/dialogs/SimpleModal';
import { darkColors } from '@/ui/theme/palette';
import { SlideIn } from '@/ui/theme/SlideIn';

const MENU_WIDTH = 240;
const TAB_BAR_HEIGHT = 45;

/** The staff's quick menu, above the tab that opened it. */
export function StaffQuickMenu({ onClose }: { readonly onClose: () => void }) {
  const insets = useAppInsets();
  return (
    <SimpleModal
      accessibilityLabel={t('menu')}
      bg={darkColors.modalBackdrop}
      bgOpacity={0.8}
      fadeDuration={0}
      onClose={onClose}
      overlayContent={
        <View style={[styles.menu, { bottom: TAB_BAR_HEIGHT + insets.bottom }]}>
          <SlideIn direction="up">
            <AdminQuickMenu onClose={onClose} />
          </SlideIn>
        </View>
      }
      pressBackdropToClose
    />
  );
}

const styles = StyleSheet.create({
  menu: { position: 'absolute', right: 5, zIndex: 1, width: MENU_WIDTH },
});
