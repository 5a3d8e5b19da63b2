import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import type { Session } from '@/core/session/session';
import { useSession } from '@/core/session/SessionProvider';
import { t } from '@/core/texts/translations';
import { canEditWork } from '@/domain/profile/permissions';
import type { Work } from '@/domain/works/work';
import { isWork } from '@/domain/works/workRules';
import { BottomNavSpacer } from '@/navigation/navDimensions';
import { SwitchToggle } from '@/ui/controls/SwitchToggle';
import { ShortModal } from '@/ui/dialogs/ShortModal';
import type { IconProps } from '@/ui/icons/iconProps';
import { SensitiveContentIcon } from '@/ui/icons/SensitiveContentIcon';
import { SensitiveContentShowingIcon } from '@/ui/icons/SensitiveContentShowingIcon';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { canEditAttachment, type SensitiveAttachment } from './attachmentSensitiveContent';
import { QuietLinkText, SensitiveContentHelpLink } from './SensitiveContentHelpLink';
import { useSensitiveContentContext } from './SensitiveContentProvider';
import {
  AttachmentSensitiveContentUpdateConfirmDialogClient,
  WorkSensitiveContentUpdateConfirmDialog,
} from './SensitiveContentUpdateConfirmDialog';

export type SensitiveContent = Work | SensitiveAttachment;

interface SensitiveContentQuickSettingsModalProps {
  /** Without one, the sheet holds only the choice for all content. */
  readonly content?: SensitiveContent | null;
  /** Clears the mark in place of the request. */
  readonly disableSensitiveContent?: () => unknown;
  /** Called once the mark is cleared; without it the sheet offers no way to clear it. */
  readonly onRefreshContent?: (() => void) | null;
  readonly onClose: () => void;
}

/** Why a picture is covered, and what the member can do about it. */
export function SensitiveContentQuickSettingsModal(props: SensitiveContentQuickSettingsModalProps) {
  const { content, disableSensitiveContent, onRefreshContent, onClose } = props;
  const { colors } = useTheme();

  return (
    <ShortModal accessibilityLabel={t('sensitiveContent')} height="auto" onClose={onClose}>
      {(close) => (
        <View style={styles.sheet}>
          <Text accessibilityRole="header" color={colors.fg} size={18} style={styles.title} weight={600}>
            {t('sensitiveContent')}
          </Text>
          {content ? (
            <>
              <ContentSettings
                content={content}
                disableSensitiveContent={disableSensitiveContent}
                onCleared={
                  onRefreshContent &&
                  (() => {
                    onRefreshContent();
                    close();
                  })
                }
              />
              <View style={[styles.line, { backgroundColor: colors.divider }]} />
            </>
          ) : (
            <View style={styles.gap} />
          )}
          <SensitiveContentGlobalToggle />
          <View style={styles.gap} />
          <BottomNavSpacer />
        </View>
      )}
    </ShortModal>
  );
}

interface ContentSettingsProps {
  readonly content: SensitiveContent;
  readonly disableSensitiveContent?: () => unknown;
  readonly onCleared?: (() => void) | null;
}

function ContentSettings({ content, disableSensitiveContent, onCleared }: ContentSettingsProps) {
  const { colors } = useTheme();
  const session = useSession();
  const [isAsking, setIsAsking] = useState(false);
  const dialogProps = {
    disableSensitiveContent,
    onCancel: () => setIsAsking(false),
    onComplete: () => {
      setIsAsking(false);
      onCleared?.();
    },
  };

  return (
    <>
      <Text color={colors.semiMuted} lineHeight={1.3} size={14}>
        {t('photoContainsSensitiveContent')}
      </Text>
      <View style={styles.links}>
        <SensitiveContentHelpLink />
        {onCleared && canClearMark(session, content) ? (
          <>
            <View style={[styles.linkDivider, { backgroundColor: colors.darkDivider }]} />
            <Pressable accessibilityRole="button" hitSlop={10} onPress={() => setIsAsking(true)}>
              <QuietLinkText>{t('notSensitiveQ')}</QuietLinkText>
            </Pressable>
          </>
        ) : null}
      </View>
      {isAsking && isWork(content) ? (
        <WorkSensitiveContentUpdateConfirmDialog {...dialogProps} workSlug={content.slug} />
      ) : null}
      {isAsking && !isWork(content) ? (
        <AttachmentSensitiveContentUpdateConfirmDialogClient {...dialogProps} attachmentId={content.id} />
      ) : null}
    </>
  );
}

function canClearMark(session: Session, content: SensitiveContent): boolean {
  return isWork(content) ? canEditWork(session, content) : canEditAttachment(session, content);
}

/** Shows or hides all sensitive content. */
export function SensitiveContentGlobalToggle() {
  const { alwaysShowSensitive, toggleAlwaysShowSensitive } = useSensitiveContentContext();
  return (
    <SwitchToggle
      accessibilityLabel={t('showAll')}
      disabledThumbLabel={t('hideAll')}
      enabled={Boolean(alwaysShowSensitive)}
      enabledThumbLabel={t('showAll')}
      onToggle={toggleAlwaysShowSensitive}
      thumbIcon={SideIcon}
    />
  );
}

function SideIcon({ enabled: isOnSide, ...iconProps }: IconProps & { readonly enabled?: boolean }) {
  return isOnSide ? <SensitiveContentShowingIcon {...iconProps} /> : <SensitiveContentIcon {...iconProps} />;
}

const styles = StyleSheet.create({
  sheet: { padding: 30 },
  title: { marginBottom: 10 },
  links: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', marginTop: 10 },
  linkDivider: { width: 1, height: 16, marginHorizontal: 10 },
  line: { height: 1, marginVertical: 30 },
  gap: { height: 10 },
});
