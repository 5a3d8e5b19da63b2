import type { ReactNode } from 'react';

import { t } from '@/core/texts/translations';
import { useToggleState } from '@/ui/controls/useToggleState';
import { showActionFeedback } from '@/ui/dialogs/showActionFeedback';

import { REPORT_TEXTS, type ReportContent } from './reportContent';
import { ReportContentModal } from './ReportContentModal';

interface ReportModalOptions {
  /** The modal shows only with something to report. */
  readonly content: ReportContent | null;
  /** Stands above the fields. */
  readonly description?: ReactNode;
  readonly onSubmit?: () => void;
  readonly onClose?: () => void;
}

/** Gives the report modal, which the caller draws, and what opens and closes it. */
export function useReportContentModal(options: ReportModalOptions): [ReactNode, () => void] {
  const { content, description, onSubmit, onClose } = options;
  const [isOpen, toggle, , close] = useToggleState(false);

  const modal =
    isOpen && content ? (
      <ReportContentModal
        content={content}
        description={description}
        onClose={() => {
          close();
          onClose?.();
        }}
        onSubmit={() => {
          showActionFeedback({ type: 'info', message: t(REPORT_TEXTS[content.type].thanks) });
          onSubmit?.();
        }}
      />
    ) : null;
  return [modal, toggle];
}
