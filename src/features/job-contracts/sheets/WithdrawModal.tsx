import { t } from '@/core/texts/translations';
import { getContractNoun } from '@/domain/jobs/contractNoun';
import type { JobPost } from '@/domain/jobs/jobPost';
import { isScoutingJobType } from '@/domain/jobs/jobPostRules';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { Heading } from '@/ui/theme/Heading';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { NoteInput } from './NoteInput';
import { StepSheet } from './StepSheet';
import { useNotedSubmit } from './useNotedSubmit';

interface WithdrawModalProps {
  readonly isClient: boolean;
  readonly jobPost: JobPost;
  readonly onSubmit: (note: string | null) => Promise<void>;
  readonly onCancel: () => void;
}

/** Asks before an offer or an application is taken back for good. */
export function WithdrawModal({ isClient, jobPost, onSubmit, onCancel }: WithdrawModalProps) {
  const { colors } = useTheme();
  const { note, setNote, isBusy, isOff, news, submit } = useNotedSubmit(onSubmit);
  const isScouting = isScoutingJobType(jobPost.jobType);
  const noun = getContractNoun({ isScouting });
  const label = t(isClient ? 'withdrawOffer' : isScouting ? 'withdrawApplication' : 'withdrawProposal');

  return (
    <StepSheet
      cancelLabel={t('neverMind')}
      footer={
        <>
          <NoteInput maxHeight={100} onChange={setNote} value={note} />
          <SimpleButton
            bg={colors.destructiveFg}
            disabled={isBusy || isOff}
            loading={isBusy}
            onPress={submit}
            style="filled"
            textWeight={600}
          >
            {label}
          </SimpleButton>
        </>
      }
      isBusy={isBusy}
      label={label}
      news={news}
      onClose={onCancel}
      topSnapPoint="85%"
    >
      <Heading center size={20}>{`${label}?`}</Heading>
      <Text center color={colors.slightlyMuted} lineHeight={1.4} size={16}>
        {t(isClient ? 'withdrawOfferText' : 'withdrawOwnText', { noun })}
      </Text>
    </StepSheet>
  );
}
