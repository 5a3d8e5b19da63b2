import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { type HelpArticleId, PRIVACY_ARTICLE_ID, TERMS_ARTICLE_ID } from '@/ui/help/helpArticles';
import { HelpDocModal } from '@/ui/help/HelpDocModal';
import { Text, type TextProps } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

/** What a visitor agrees to by signing up. */
export function SignupTermsText() {
  const [openArticleId, setOpenArticleId] = useState<HelpArticleId | null>(null);
  return (
    <View style={styles.room}>
      <View style={styles.line}>
        <Words>By continuing, you agree to our </Words>
        <ArticleLink
          hitSlop={{ top: 27, left: 10, right: 10 }}
          onPress={() => setOpenArticleId(TERMS_ARTICLE_ID)}
        >
          {t('terms')}
        </ArticleLink>
      </View>
      <View style={styles.line}>
        <Words>and </Words>
        <ArticleLink
          hitSlop={{ bottom: 27, left: 10, right: 10 }}
          onPress={() => setOpenArticleId(PRIVACY_ARTICLE_ID)}
        >
          {t('privacyPolicy')}
        </ArticleLink>
        <Words aria-hidden>.</Words>
      </View>
      {openArticleId ? (
        <HelpDocModal
          articleId={openArticleId}
          closeLabel={t('done')}
          onClose={() => setOpenArticleId(null)}
        />
      ) : null}
    </View>
  );
}

interface ArticleLinkProps {
  readonly hitSlop: {
    readonly top?: number;
    readonly bottom?: number;
    readonly left: number;
    readonly right: number;
  };
  readonly onPress: () => void;
  readonly children: string;
}

function ArticleLink({ hitSlop, onPress, children }: ArticleLinkProps) {
  return (
    <Pressable accessibilityRole="link" hitSlop={hitSlop} onPress={onPress}>
      <Words textDecoration="underline">{children}</Words>
    </Pressable>
  );
}

function Words(props: Pick<TextProps, 'aria-hidden' | 'textDecoration' | 'children'>) {
  const { colors } = useTheme();
  return (
    <Text
      color={colors.mutedText}
      lineHeight={1.4}
      maxFontSizeMultiplier={1.25} // a line stays a line
      size={12}
      {...props}
    />
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center' },
  room: { paddingTop: 7, paddingBottom: 27 }, // for fingers: the frame of a step clips what lies around it
});
