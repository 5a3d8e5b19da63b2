import { t } from '@/core/texts/translations';
import { FormModal } from '@/ui/dialogs/FormModal';

import type { WebsiteLinksOwner } from './useWebsiteLinks';
import { WebsiteLinksCustomizer } from './WebsiteLinksCustomizer';

interface WebsiteLinksCustomizerModalProps extends WebsiteLinksOwner {
  readonly onClose: () => void;
}

/** Edits the page of links. Every change is kept at once, so there is nothing left to save or to lose. */
export function WebsiteLinksCustomizerModal({ onClose, ...owner }: WebsiteLinksCustomizerModalProps) {
  return (
    <FormModal
      cancelLabel={null}
      handleScroll={false}
      onClose={onClose}
      onSubmit={() => null}
      submitLabel={t('done')}
      title={t('links')}
    >
      <WebsiteLinksCustomizer {...owner} />
    </FormModal>
  );
}
