import { t } from '@/core/texts/translations';
import type { Work } from '@/domain/works/work';
import { copyText } from '@/platform/clipboard';
import { showActionFeedback } from '@/ui/dialogs/showActionFeedback';

import { getInstagramCredits } from './getInstagramCredits';

export async function copyInstagramCredits({ credits }: Work): Promise<void> {
  if (!(await copyText(getInstagramCredits(credits)))) return;
  showActionFeedback({ type: 'info', message: t('copiedInstagramCredits') });
}
