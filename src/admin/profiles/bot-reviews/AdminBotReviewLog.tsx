import { Pressable } from 'react-native';

import { useFetcher } from '@/core/requests/useFetcher';
import { getProfileThing } from '@/core/session/profileThing';
import { t } from '@/core/texts/translations';
import type { ProfileSlug } from '@/domain/profile/profile';
import { useToggleState } from '@/ui/controls/useToggleState';
import { LoadingContent } from '@/ui/loading/LoadingContent';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { LogOverview } from '../displays/LogEntry';
import { AdminBotReviewModal } from './AdminBotReviewModal';
import { type BotReview, fetchBotReviews, getBotReviewHeading } from './botReview';

/** The last automatic review of a profile; a press shows them all. */
export function AdminBotReviewLog({ slug }: ProfileSlug) {
  const { colors } = useTheme();
  const { req, refresh } = useFetcher(fetchBotReviews, { slug }, { about: getProfileThing(slug) });
  const [isOpen, , open, close] = useToggleState(false);
  const nothing = <Text color={colors.semiMuted}>{t('noBotReviews')}</Text>;
  return (
    <>
      <LoadingContent placeholder={nothing} req={{ ...req, refresh }}>
        {([newest]) =>
          newest ? (
            <Pressable accessibilityRole="button" onPress={open}>
              <BotReviewOverview entry={newest} />
            </Pressable>
          ) : (
            nothing
          )
        }
      </LoadingContent>
      {isOpen ? <AdminBotReviewModal onClose={close} slug={slug} /> : null}
    </>
  );
}

export const BotReviewOverview = ({ entry }: { readonly entry: BotReview }) => (
  <LogOverview date={entry.dateCreated} heading={getBotReviewHeading(entry)} />
);
