import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { useIsLater } from '@/ui/controls/useLater';
import { FormModal } from '@/ui/dialogs/FormModal';
import { ShortModal } from '@/ui/dialogs/ShortModal';
import { LoadingContent } from '@/ui/loading/LoadingContent';
import { NonFatalErrorBoundary } from '@/ui/loading/NonFatalErrorBoundary';

import { AddPortfolioWorkButtons } from './add/AddPortfolioWorkButtons';
import { AddPortfolioWorkContext, useAddPortfolioWorkContext } from './add/AddPortfolioWorkContext';
import { AddPortfolioWorkItems } from './add/AddPortfolioWorkItems';
import { AddPortfolioWorkProvider } from './add/AddPortfolioWorkProvider';
import { AddWorkErrorBar } from './add/AddWorkErrorBar';
import type { PostOptions } from './add/usePostPortfolioWork';
import {
  EditableWorkSetContext,
  useEditableWorkSetContext,
  useWorkSetFrame,
  WorkSetFrameContext,
} from './set/EditableWorkSetContext';

interface AddWorkFormProps {
  /** Offers photos that the profile has kept to itself so far. */
  readonly allowPrivate: boolean;
  /** "Post", unless said otherwise. */
  readonly postLabel?: string;
  readonly onClose: () => void;
}

interface AddWorkModalProps extends AddWorkFormProps, Omit<PostOptions, 'onPostError'> {
  /** Whose portfolio it is. */
  readonly forProfileSlug: string;
  readonly contextualContentCategorySlug?: string | null;
}

/** Adds photos to a portfolio over whatever screen asks for them. */
export function AddWorkModal({ allowPrivate, postLabel, onClose, ...flow }: AddWorkModalProps) {
  const [attempt, setAttempt] = useState(0);

  return (
    <NonFatalErrorBoundary
      key={attempt}
      renderFallback={(error) => (
        <LoadingSheet error={error} onClose={onClose} onRetry={() => setAttempt(attempt + 1)} />
      )}
      sendReport
    >
      <AddPortfolioWorkProvider {...flow} placeholder={<LoadingSheet onClose={onClose} />}>
        <AddWorkForm allowPrivate={allowPrivate} onClose={onClose} postLabel={postLabel} />
      </AddPortfolioWorkProvider>
    </NonFatalErrorBoundary>
  );
}

function AddWorkForm({ allowPrivate, postLabel = t('post'), onClose }: AddWorkFormProps) {
  const workSet = useEditableWorkSetContext();
  const frame = useWorkSetFrame();
  const flow = useAddPortfolioWorkContext();
  // The modal is drawn above the screen, where these are not known.
  const withFlow = (content: ReactNode) => (
    <WorkSetFrameContext value={frame}>
      <EditableWorkSetContext value={workSet}>
        <AddPortfolioWorkContext value={flow}>{content}</AddPortfolioWorkContext>
      </EditableWorkSetContext>
    </WorkSetFrameContext>
  );

  return (
    <FormModal
      isDirty={flow.hasUnsavedChanges}
      onClose={onClose}
      onSubmit={flow.post}
      subHeader={withFlow(<AddWorkErrorBar />)}
      submitDisabled={!flow.readyToPost}
      submitLabel={postLabel}
      submitState={flow.postState}
      title={t('addPhotos')}
    >
      {withFlow(
        <View style={styles.column}>
          <AddPortfolioWorkItems paddingHorizontal={0} />
          <AddPortfolioWorkButtons allowPrivate={allowPrivate} />
        </View>,
      )}
    </FormModal>
  );
}

/** A quick answer shows no sheet. */
const DELAY_MS = 400;

interface LoadingSheetProps {
  readonly error?: Error;
  readonly onRetry?: () => void;
  readonly onClose: () => void;
}

/** Holds the place of a modal that can't open yet, with a way back. */
function LoadingSheet({ error, onRetry, onClose }: LoadingSheetProps) {
  const isLate = useIsLater(DELAY_MS);
  return error || isLate ? (
    <ShortModal onClose={onClose}>
      <LoadingContent
        req={{ data: null, error, refresh: onRetry }}
        spinnerTimeout={0}
        style={{ minHeight: 200 }}
      >
        {() => null}
      </LoadingContent>
    </ShortModal>
  ) : null;
}

const styles = StyleSheet.create({
  column: { width: '100%', maxWidth: 850, alignSelf: 'center', paddingBottom: 40 },
});
