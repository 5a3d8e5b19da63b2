import { isLoggedIn } from '@/core/session/session';
import { useSession } from '@/core/session/SessionProvider';
import { t } from '@/core/texts/translations';
import { useToggleState } from '@/ui/controls/useToggleState';
import type { HelpArticleId } from '@/ui/help/helpArticles';
import { HelpDocModal } from '@/ui/help/HelpDocModal';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

interface SectionDescriptionProps {
  readonly text: string;
  /** How a publisher gets into the section: for members who manage one. */
  readonly articleId: HelpArticleId;
}

/** What a section of publishers is about. */
export function SectionDescription({ text, articleId }: SectionDescriptionProps) {
  const { colors } = useTheme();
  const session = useSession();
  const [isReading, , read, stopReading] = useToggleState(false);
  const isManager = isLoggedIn(session) && Boolean(session.detail.managedReps?.length);

  return (
    <>
      <Text color={colors.semiMuted} size={13}>
        {text}
        {isManager ? (
          <>
            {'. '}
            <Text accessibilityRole="link" onPress={read} textDecoration="underline">
              {t('learnMoreRegularCase')}
            </Text>
          </>
        ) : null}
      </Text>
      {isReading ? <HelpDocModal articleId={articleId} closeLabel={t('done')} onClose={stopReading} /> : null}
    </>
  );
}
