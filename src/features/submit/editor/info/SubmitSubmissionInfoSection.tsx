import { memo, useEffect, useEffectEvent, useRef, useState } from 'react';

import { useApiClient } from '@/core/AppContext';
import { normalizeError } from '@/core/errors';
import { t } from '@/core/texts/translations';
import { useLatestRef } from '@/core/useLatestRef';
import type { Submission } from '@/domain/submissions/submission';
import type { SubmissionInfo } from '@/domain/submissions/submissionApi';
import { isSubmissionInfoUnsaved, saveSubmissionInfo } from '@/domain/submissions/submissionInfoSaves';
import { NiceError } from '@/ui/loading/NiceError';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { FramedSubmitSection } from '../FramedSubmitSection';
import type { EditableSubmissionInfo } from './editableSubmissionInfo';
import { SubmissionInfoForm } from './SubmissionInfoForm';

interface SubmitSubmissionInfoSectionProps {
  readonly submission: Submission;
  readonly editableInfo: EditableSubmissionInfo;
  readonly onChangeEditableInfo: (update: (info: EditableSubmissionInfo) => EditableSubmissionInfo) => void;
}

/** The submission in its member's words. Every change is saved as it is made. */
export const SubmitSubmissionInfoSection = memo(function SubmitSubmissionInfoSection(
  props: SubmitSubmissionInfoSectionProps,
) {
  const { submission, editableInfo, onChangeEditableInfo } = props;
  const apiClient = useApiClient();
  const { colors } = useTheme();
  const [saveError, setSaveError] = useState<Error | null>(null);
  const latestSaveRef = useRef<Promise<void> | null>(null);
  // The last words may come while the screen goes away, and are drawn no more.
  const infoRef = useLatestRef(editableInfo);

  async function send(changes: Partial<SubmissionInfo> = {}) {
    const saving = saveSubmissionInfo(apiClient, submission.id, changes);
    latestSaveRef.current = saving;
    const error = await saving.then(() => null, normalizeError);
    if (latestSaveRef.current === saving) setSaveError(error);
  }

  function save(changes?: Partial<SubmissionInfo>) {
    setSaveError(null);
    return send(changes);
  }

  function change(changes: Partial<EditableSubmissionInfo>) {
    const info = { ...infoRef.current, ...changes };
    const fields = Object.keys(changes) as (keyof EditableSubmissionInfo)[];
    if (fields.every((field) => info[field] === infoRef.current[field])) return;
    infoRef.current = info;
    onChangeEditableInfo((previous) => ({ ...previous, ...changes }));
    const { copyrightDeclared: _unstored, ...stored } = changes;
    void save(stored);
  }

  const saveWhatWasLeft = useEffectEvent(() => {
    if (isSubmissionInfoUnsaved(submission.id)) void send();
  });
  useEffect(() => saveWhatWasLeft(), []);

  return (
    <FramedSubmitSection pb={40} zIndex={1}>
      <Text accessibilityRole="header" size={20} style={{ marginBottom: 20 }} weight={600}>
        {`3. ${t('submissionInfoTitle')}`}
      </Text>
      {saveError ? (
        <NiceError buttonLabel={t('retry')} colors={colors} error={saveError} onButtonPress={() => save()} />
      ) : null}
      <SubmissionInfoForm info={editableInfo} onChangeInfo={change} submission={submission} />
    </FramedSubmitSection>
  );
});
