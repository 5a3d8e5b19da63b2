import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { useSilenceInAppNotifications } from '@/member/news/NotificationProvider';
import { useNavDimensions } from '@/navigation/navDimensions';
import { Gradient } from '@/platform/Gradient';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { ContentModal, type ContentModalHandle } from '@/ui/dialogs/ContentModal';
import { LoadingContent } from '@/ui/loading/LoadingContent';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { ContentCategoryFollowPrompt } from './ContentCategoryFollowPrompt';
import { useTopApprovedGenresFetcher } from './useTopApprovedGenresFetcher';

interface ContentCategoryFollowPromptModalProps {
  /** Asks to follow genres; otherwise the sheet also serves to look one up. */
  readonly followOnly?: boolean;
  /** Takes the genre that the member picks, and the sheet closes. */
  readonly onSelect?: (slug: string) => void;
  readonly onClose: () => void;
}

/** The sheet with all genres. It is open for as long as it is drawn. */
export function ContentCategoryFollowPromptModal(props: ContentCategoryFollowPromptModalProps) {
  const { followOnly = false, onSelect, onClose } = props;
  const { isMobile } = useTheme();
  const sheetRef = useRef<ContentModalHandle>(null);
  const { req, refresh } = useTopApprovedGenresFetcher();
  useSilenceInAppNotifications();

  const close = () => {
    if (sheetRef.current) sheetRef.current.dismiss();
    else onClose();
  };
  const select = (slug: string) => {
    onSelect?.(slug);
    close();
  };

  return (
    <ContentModal
      accessibilityLabel={followOnly ? t('followSomeGenres') : t('genres')}
      footer={<PromptFooter onDone={close} />}
      onClose={onClose}
      ref={sheetRef}
      topSnapPoint="90%"
    >
      <View style={styles.content}>
        {followOnly ? <FollowHead /> : <GenresHead />}
        <LoadingContent onRetry={refresh} req={req} spinnerTimeout={250} style={styles.genres}>
          {() => (
            <ContentCategoryFollowPrompt
              buttonStyle="outline"
              columns={followOnly ? false : isMobile === false}
              onSelect={onSelect && !followOnly ? select : undefined}
              topCatsRefresh={refresh}
              topCatsReq={req}
            />
          )}
        </LoadingContent>
      </View>
    </ContentModal>
  );
}

function FollowHead() {
  const { colors } = useTheme();
  return (
    <View style={styles.followHead}>
      <Text accessibilityRole="header" center lineHeight={1.3} size={24} weight={600}>
        {t('followSomeGenres')}
      </Text>
      <Text center color={colors.semiMuted} lineHeight={1.3} size={14}>
        {t('followSomeGenresHint')}
      </Text>
    </View>
  );
}

function GenresHead() {
  return (
    <Text accessibilityRole="header" center size={18} style={styles.genresHead} weight={600}>
      {t('genres')}
    </Text>
  );
}

function PromptFooter({ onDone }: { readonly onDone: () => void }) {
  const { insets } = useNavDimensions();
  return (
    <View style={[styles.footer, { paddingBottom: insets.bottom + 10 }]}>
      <Gradient colors={['#00000000', '#000000']} locations={[0, 0.75]} style={styles.fade} />
      <SimpleButton onPress={onDone} style="outline">
        {t('done')}
      </SimpleButton>
    </View>
  );
}

const FADE_HEIGHT = 31;

const styles = StyleSheet.create({
  content: { paddingHorizontal: 20, paddingTop: 20 },
  followHead: { gap: 5, paddingBottom: 40 },
  genresHead: { paddingBottom: 20 },
  genres: { minHeight: 1200 },
  footer: { paddingHorizontal: 20, paddingTop: 10 },
  fade: {
    position: 'absolute',
    top: 1 - FADE_HEIGHT,
    left: 0,
    right: 0,
    height: FADE_HEIGHT,
    pointerEvents: 'none',
  },
});
