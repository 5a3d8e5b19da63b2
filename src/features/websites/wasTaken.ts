import { t } from '@/core/texts/translations';
import { tellFailure } from '@/ui/dialogs/tellFailure';

/** Says whether the service took a change; the member hears of a failure. */
export const wasTaken = (change: Promise<unknown>): Promise<boolean> =>
  change.then(
    () => true,
    (error: unknown) => {
      tellFailure(error, t('somethingWentWrongMessage'));
      return false;
    },
  );
