import { Pressable, StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import type { Work } from '@/domain/works/work';
import { CompactCreditsWithHeadshotsAndOpName } from '@/features/people/credits/CompactCreditsWithHeadshotsAndOpName';
import { IconButton } from '@/ui/controls/IconButton';
import { XThinIcon } from '@/ui/icons/XThinIcon';
import { darkColors } from '@/ui/theme/palette';
import { Text } from '@/ui/theme/Text';
import { DarkTheme, useTheme } from '@/ui/theme/themes';

/** The credits stand above the sheet's face, on a band of their own. */
export const CREDITS_HEIGHT = 90;

interface CommentsModalHeaderProps {
  readonly work: Work;
  readonly commentCount: number;
  readonly onShowCredits: () => void;
  readonly onClose: () => void;
}

export function CommentsModalHeader(props: CommentsModalHeaderProps) {
  const { work, commentCount, onShowCredits, onClose } = props;
  const { colors } = useTheme();
  return (
    <>
      <DarkTheme>
        <View style={styles.credits}>
          <Pressable
            accessibilityLabel={t('showCredits')}
            accessibilityRole="button"
            hitSlop={10}
            onPress={onShowCredits}
          >
            <CompactCreditsWithHeadshotsAndOpName
              credits={work.credits}
              creditsTextColor={darkColors.offFg}
              showPublicationLogo={false}
              showTitle
              uploaderProfileId={work.uploaderProfileId}
            />
          </Pressable>
        </View>
      </DarkTheme>
      <View style={styles.title}>
        <Text accessibilityRole="header" center color={colors.fg} size={14} weight={500}>
          {commentCount > 0 ? t('comments', { count: commentCount }) : ' '}
        </Text>
        <IconButton
          box={52}
          icon={XThinIcon}
          label={t('close')}
          onPress={onClose}
          size={12}
          style={styles.close}
        />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  credits: { height: CREDITS_HEIGHT, justifyContent: 'center', paddingHorizontal: 30 },
  title: { height: 52, justifyContent: 'center' },
  close: { position: 'absolute', top: 0, right: 0, width: 72 },
});
