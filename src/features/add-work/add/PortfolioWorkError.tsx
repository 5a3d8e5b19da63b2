import { StyleSheet, View } from 'react-native';

import { t, type TextKey } from '@/core/texts/translations';
import { getContactRoute } from '@/navigation/routeHelpers';
import { useRouter } from '@/navigation/router';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { RemovePhotoButton } from '../card/RemovePhotoButton';
import { WorkItemErrorMessage } from '../card/WorkItemErrorMessage';
import type { RenderWorkError } from '../card/WorkItemErrorNotice';
import type { AddWorkError } from '../set/AddWorkError';
import { AddPortfolioWorkError, type AddPortfolioWorkErrorCode } from '../set/portfolioRules';
import type { FailedWorkItem } from '../set/workSet';

/** Why a photo can't be posted to a portfolio; nothing for errors of any work set. */
export const renderPortfolioWorkError: RenderWorkError = ({ error, item }) => {
  const problem = getPortfolioWorkProblem(error);
  return problem && <PortfolioWorkError {...problem} item={item} />;
};

interface PortfolioWorkErrorProps {
  readonly message: string;
  /** Support may know better. */
  readonly showSupport: boolean;
  readonly item: FailedWorkItem;
}

function PortfolioWorkError({ message, showSupport, item }: PortfolioWorkErrorProps) {
  const { colors } = useTheme();
  const router = useRouter();
  const { work } = item;

  const askSupport = () =>
    router.navigate(
      getContactRoute({
        subject: work ? `Problem posting work ${work.id}` : 'Problem posting work',
        path: work && `/works/${work.slug}`,
      }),
    );

  return (
    <View style={styles.notice}>
      <WorkItemErrorMessage>{message}</WorkItemErrorMessage>
      {showSupport ? (
        <>
          <Text color={colors.mutedText} lineHeight={1.3} size={14}>
            {t('ifInErrorContactSupport')}
          </Text>
          <SimpleButton onPress={askSupport} style="outline">
            {t('contactSupport')}
          </SimpleButton>
        </>
      ) : null}
      <RemovePhotoButton item={item} />
    </View>
  );
}

/** Any photo of this area is large enough; this is the size that members are told. */
const SMALLEST_SIZE = '525x400';

const PROBLEMS: Readonly<Record<AddPortfolioWorkErrorCode, { key: TextKey; showSupport: boolean }>> = {
  alreadyInPortfolio: { key: 'addWorkError.alreadyInPortfolio', showSupport: false },
  creditedCannotPost: { key: 'addWorkError.creditedCannotPost', showSupport: true },
  exclusiveCannotPost: { key: 'addWorkError.exclusiveCannotPost', showSupport: false },
  deletedCannotPost: { key: 'addWorkError.deletedCannotPost', showSupport: true },
};

/** What a portfolio has against a photo, in the member's words. */
function getPortfolioWorkProblem({ errorCode, rootCause }: AddWorkError) {
  if (rootCause instanceof AddPortfolioWorkError) {
    const { key, showSupport } = PROBLEMS[rootCause.errorCode];
    return { message: t(key), showSupport };
  }
  if (errorCode !== 'imageTooSmall') return null;
  const message = t('addWorkError.imageTooSmallPortfolio', { dimensions: SMALLEST_SIZE });
  return { message, showSupport: false };
}

const styles = StyleSheet.create({ notice: { gap: 15 } });
