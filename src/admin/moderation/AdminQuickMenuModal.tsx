import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { useSession } from '@/core/session/SessionProvider';
import { t } from '@/core/texts/translations';
import { isStaffAdmin } from '@/domain/profile/permissions';
import { useNavDimensions } from '@/navigation/navDimensions';
import { impact } from '@/platform/haptics';
import { SimpleModal } from '@/ui/dialogs/SimpleModal';
import { SlideIn } from '@/ui/theme/SlideIn';
import { useTheme } from '@/ui/theme/themes';

import { AdminQuickMenu } from './AdminQuickMenu';

interface AdminQuickMenuModalProps {
  /** Moves the menu further down. */
  readonly top?: number;
  readonly onClose: () => void;
}

/** The staff's quick menu below a screen's header. To others it shows nothing. */
export function AdminQuickMenuModal({ top = 0, onClose }: AdminQuickMenuModalProps) {
  const { colors } = useTheme();
  const { insets, topNavHeight, subnavHeight } = useNavDimensions();
  const isStaff = isStaffAdmin(useSession());

  useEffect(() => impact(), []);
  if (!isStaff) return null;

  return (
    <SimpleModal
      accessibilityLabel={t('menu')}
      bg={colors.modalBackdrop}
      bgOpacity={0.85}
      fadeDuration={0}
      onClose={onClose}
      overlayContent={
        <View style={[styles.menu, { top: top + insets.top + topNavHeight + subnavHeight }]}>
          <SlideIn>
            <AdminQuickMenu onClose={onClose} />
          </SlideIn>
        </View>
      }
      pressBackdropToClose
    />
  );
}

export { AdminQuickMenuModal as AdminQuickMenuModalClient };

const styles = StyleSheet.create({ menu: { position: 'absolute', right: 5, zIndex: 1, width: 240 } });
