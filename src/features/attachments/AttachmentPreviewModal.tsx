import { type ReactNode, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { useNavDimensions } from '@/navigation/navDimensions';
import { dismissKeyboard } from '@/platform/keyboard';
import { setAudioMode } from '@/platform/video';
import { MeasureView } from '@/ui/controls/MeasureView';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { ContentModal } from '@/ui/dialogs/ContentModal';
import { SimpleModal } from '@/ui/dialogs/SimpleModal';
import { useConditionalBackNav } from '@/ui/dialogs/useConditionalBackNav';
import { useTheme } from '@/ui/theme/themes';

import { AttachmentStage, type AttachmentStageProps } from './AttachmentStage';

const STAGE_MARGIN = 20;

interface AttachmentPreviewModalProps extends Omit<AttachmentStageProps, 'width' | 'height'> {
  readonly onClose: () => void;
}

/** A picture or film over the whole screen. */
export function AttachmentPreviewModal({ onClose, ...stageProps }: AttachmentPreviewModalProps) {
  useConditionalBackNav({ enabled: false });
  useEffect(() => {
    dismissKeyboard();
    setAudioMode(true);
    return () => setAudioMode(false);
  }, []);

  return (
    <ViewerFrame onClose={onClose}>
      <MeasureView style={styles.stage}>
        {({ width, height }) => (
          <View style={styles.centre}>
            <AttachmentStage
              {...stageProps}
              height={height - 2 * STAGE_MARGIN}
              width={width - 2 * STAGE_MARGIN}
            />
          </View>
        )}
      </MeasureView>
    </ViewerFrame>
  );
}

function ViewerFrame({ onClose, children }: { readonly onClose: () => void; readonly children: ReactNode }) {
  const { isDesktop, colors } = useTheme();
  const { insets } = useNavDimensions();

  if (isDesktop) {
    return (
      <ContentModal
        footer={
          <View style={styles.closeRow}>
            <SimpleButton onPress={onClose} style="outline">
              {t('close')}
            </SimpleButton>
          </View>
        }
        footerHeight={70}
        handleScroll={false}
        onClose={onClose}
      >
        {children}
      </ContentModal>
    );
  }
  return (
    <SimpleModal bg={colors.bg} onClose={onClose}>
      {(dismiss: () => void) => (
        <View style={styles.stage}>
          <View style={{ height: insets.top }} />
          <View style={styles.stage}>{children}</View>
          <View style={styles.closeRow}>
            <SimpleButton onPress={dismiss} style="outline">
              {t('close')}
            </SimpleButton>
          </View>
          <View style={{ height: insets.bottom + 10 }} />
        </View>
      )}
    </SimpleModal>
  );
}

const styles = StyleSheet.create({
  stage: { flex: 1, alignSelf: 'stretch' },
  centre: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  closeRow: { height: 60, justifyContent: 'center', paddingHorizontal: STAGE_MARGIN },
});
