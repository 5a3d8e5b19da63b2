import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { UnderlineButton } from '@/ui/controls/UnderlineButton';
import { PRIVACY_SAFETY_ARTICLE_ID } from '@/ui/help/helpArticles';
import { HelpDocModalToggle } from '@/ui/help/HelpDocModal';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

const RULES = [
  'noInappropriateOrSpammyComments',
  'reportSuspiciousBehavior',
  'acknowledgeMessagesYouAppreciate',
] as const;

interface ChatSafetyNoticeProps {
  readonly baseTextSize?: number;
  readonly showLearnMore?: boolean;
}

/** Three rules for everybody who writes to others. */
export function ChatSafetyNotice({ baseTextSize: base = 14, showLearnMore = true }: ChatSafetyNoticeProps) {
  const { isMobile } = useTheme();
  return (
    <View style={styles.notice}>
      <Text center size={1.2 * base} weight={600}>
        {t('beSafeBeProfessional')}
      </Text>
      <View style={{ height: base > 14 ? 20 : base }} />
      <View style={isMobile ? styles.full : styles.narrow}>
        {RULES.map((rule) => (
          <BulletItem base={base} key={rule} text={t(rule)} />
        ))}
      </View>
      {showLearnMore ? (
        <View style={styles.learnMore}>
          <HelpDocModalToggle articleId={PRIVACY_SAFETY_ARTICLE_ID} closeLabel={t('done')}>
            {(open) => (
              <UnderlineButton onPress={open} textSize={base}>
                {t('learnMore')}
              </UnderlineButton>
            )}
          </HelpDocModalToggle>
        </View>
      ) : null}
    </View>
  );
}

function BulletItem({ base, text }: { readonly base: number; readonly text: string }) {
  const { colors } = useTheme();
  return (
    <View style={[styles.rule, { paddingBottom: base / 2.3 }]}>
      <Text aria-hidden color={colors.semiMuted} lineHeight={base + 2} size={base + 6}>
        •
      </Text>
      <Text color={colors.semiMuted} lineHeight={1.3 * base} size={base} style={styles.ruleText}>
        {text}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  notice: { alignItems: 'center' },
  full: { width: '100%' },
  narrow: { maxWidth: '85%' },
  rule: { flexDirection: 'row', gap: 8 },
  ruleText: { flex: 1 },
  learnMore: { width: 120, marginBottom: -10 }, // a finger's room is enough below it
});
