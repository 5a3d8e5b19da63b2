import { type TextKey, t } from '@/core/texts/translations';

import type { AddWorkError } from '../set/AddWorkError';
import { AddPortfolioWorkError, type AddPortfolioWorkErrorCode } from '../set/portfolioRules';

/** Any photo of this area is large enough; this is the size that members are told. */
const SMALLEST_SIZE = '525x400';

const PROBLEMS: Readonly<Record<AddPortfolioWorkErrorCode, { key: TextKey; showSupport: boolean }>> = {
  alreadyInPortfolio: { key: 'addWorkError.alreadyInPortfolio', showSupport: false },
  creditedCannotPost: { key: 'addWorkError.creditedCannotPost', showSupport: true },
  exclusiveCannotPost: { key: 'addWorkError.exclusiveCannotPost', showSupport: false },
  deletedCannotPost: { key: 'addWorkError.deletedCannotPost', showSupport: true },
};

/** What a portfolio has against a photo, in the member's words. */
export function getPortfolioWorkProblem({ errorCode, rootCause }: AddWorkError) {
  if (rootCause instanceof AddPortfolioWorkError) {
    const { key, showSupport } = PROBLEMS[rootCause.errorCode];
    return { message: t(key), showSupport };
  }
  if (errorCode !== 'imageTooSmall') return null;
  const message = t('addWorkError.imageTooSmallPortfolio', { dimensions: SMALLEST_SIZE });
  return { message, showSupport: false };
}
