import { type ReactNode, useEffect, useRef, useState } from 'react';
import { type Insets, Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { t } from '@/core/texts/translations';
import { dismissKeyboard } from '@/platform/keyboard';
import { useAppInsets } from '@/platform/safeArea';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { Spinner2 } from '@/ui/controls/Spinner2';
import { ContentModal, type ContentModalHandle } from '@/ui/dialogs/ContentModal';
import { LightTheme } from '@/ui/theme/themes';

import type { HelpArticleId } from './helpArticles';
import { HelpDocContent } from './HelpDocContent';

interface HelpDocModalProps {
  readonly articleId: HelpArticleId;
  readonly articleSection?: string | null;
  readonly closeLabel?: string;
  readonly onClose: () => void;
}

/** An article in a sheet. */
export function HelpDocModal(props: HelpDocModalProps) {
  return (
    <LightTheme>
      <HelpDocSheet {...props} />
    </LightTheme>
  );
}

function HelpDocSheet({ articleId, articleSection, closeLabel, onClose }: HelpDocModalProps) {
  const sheetRef = useRef<ContentModalHandle>(null);
  const [isLoaded, setIsLoaded] = useState(false);
  const { bottom } = useAppInsets();
  useEffect(dismissKeyboard, []);

  return (
    <ContentModal
      closeOnNav
      footer={
        closeLabel ? (
          <View style={[styles.footer, { paddingBottom: Math.max(10, bottom) }]}>
            <View style={styles.button}>
              <SimpleButton onPress={() => sheetRef.current?.dismiss()} style="outline">
                {closeLabel}
              </SimpleButton>
            </View>
          </View>
        ) : null
      }
      header={<View style={styles.header} />}
      onClose={onClose}
      ref={sheetRef}
    >
      <View style={styles.body}>
        <HelpDocContent
          articleId={articleId}
          articleSection={articleSection}
          onLoad={() => setIsLoaded(true)}
          placeholderStyle={styles.placeholder}
        />
        {isLoaded ? null : (
          <View style={styles.spinner}>
            <Spinner2 />
          </View>
        )}
      </View>
    </ContentModal>
  );
}

interface HelpDocModalToggleProps extends Omit<HelpDocModalProps, 'onClose'> {
  readonly toggleComponent?: ReactNode;
  /** What is pressed, or how the article is opened. */
  readonly children?: ReactNode | ((open: () => void) => ReactNode);
  readonly containerStyle?: StyleProp<ViewStyle>;
  readonly hitSlop?: number | Insets;
  readonly accessibilityLabel?: string;
}

/** Opens an article on a press. */
export function HelpDocModalToggle(props: HelpDocModalToggleProps) {
  const { articleId, articleSection, closeLabel = t('close'), toggleComponent, children } = props;
  const [isOpen, setIsOpen] = useState(false);
  const open = () => setIsOpen(true);

  return (
    <>
      {typeof children === 'function' ? (
        children(open)
      ) : (
        <Pressable
          accessibilityLabel={props.accessibilityLabel}
          accessibilityRole="button"
          hitSlop={props.hitSlop}
          onPress={open}
          style={props.containerStyle}
        >
          {children ?? toggleComponent}
        </Pressable>
      )}
      {isOpen ? (
        <HelpDocModal
          articleId={articleId}
          articleSection={articleSection}
          closeLabel={closeLabel}
          onClose={() => setIsOpen(false)}
        />
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({
  header: { height: 15 },
  body: { paddingHorizontal: 10 },
  placeholder: { height: 1000 },
  spinner: { position: 'absolute', top: 0, left: 0, right: 0, height: 300, justifyContent: 'center' },
  footer: { alignItems: 'center', paddingHorizontal: 25, paddingTop: 10 },
  button: { width: '100%', maxWidth: 400 },
});
