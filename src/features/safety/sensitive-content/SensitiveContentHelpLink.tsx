import { t } from '@/core/texts/translations';
import { SENSITIVE_CONTENT_ARTICLE_ID } from '@/ui/help/helpArticles';
import { HelpDocModalToggle } from '@/ui/help/HelpDocModal';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

/** Opens the article about sensitive content. */
export function SensitiveContentHelpLink() {
  return (
    <HelpDocModalToggle articleId={SENSITIVE_CONTENT_ARTICLE_ID} closeLabel={t('done')} hitSlop={10}>
      <QuietLinkText>{t('learnMoreRegularCase')}</QuietLinkText>
    </HelpDocModalToggle>
  );
}

export function QuietLinkText({ children }: { readonly children: string }) {
  const { colors } = useTheme();
  return (
    <Text color={colors.semiMuted} size={14} textDecoration="underline" weight={600}>
      {children}
    </Text>
  );
}
