import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { Gradient } from '@/platform/Gradient';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { getTransparentColor } from '@/ui/theme/palette';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { ContentCategoryFollowPromptModal } from './ContentCategoryFollowPromptModal';

interface ContentCategoryFollowBannerProps {
  /** A secondary banner stands among other content and fades into what is above it. */
  readonly type: 'primary' | 'secondary';
  readonly text?: string;
  /** Called once the prompt that the banner opens has closed. */
  readonly onDone: () => void;
}

/** Invites the member to follow genres. */
export function ContentCategoryFollowBanner({ type, text, onDone }: ContentCategoryFollowBannerProps) {
  const { colors } = useTheme();
  const [isPrompting, setIsPrompting] = useState(false);
  const isSecondary = type === 'secondary';

  return (
    <View style={[styles.banner, { backgroundColor: colors.panel1 }]}>
      {isSecondary ? (
        <Gradient colors={[colors.bg, getTransparentColor(colors.bg, 0)]} style={styles.fade} />
      ) : null}
      <View style={styles.column}>
        <Text center color={colors.semiMuted} lineHeight={1.4} size={16}>
          {text ?? t('followGenresToPersonalize')}
        </Text>
        <SimpleButton
          height={36}
          onPress={() => setIsPrompting(true)}
          style={isSecondary ? 'outline' : 'primary'}
          textSize={14}
          textWeight={600}
        >
          {t('followGenres')}
        </SimpleButton>
      </View>
      {isPrompting ? (
        <ContentCategoryFollowPromptModal
          followOnly
          onClose={() => {
            setIsPrompting(false);
            onDone();
          }}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  banner: { width: '100%', alignItems: 'center', paddingHorizontal: 20, paddingVertical: 30 },
  fade: { position: 'absolute', top: 0, left: 0, right: 0, height: 20, pointerEvents: 'none' },
  column: { width: '100%', maxWidth: 320, gap: 20 },
});
