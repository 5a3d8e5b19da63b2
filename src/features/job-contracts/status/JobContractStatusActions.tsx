import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import type { JobContractClientStatus } from '@/core/vocabulary/enums';
import type { JobContract } from '@/domain/jobs/jobContract';
import type { JobPost } from '@/domain/jobs/jobPost';
import { getJobBoardRoute } from '@/navigation/routeHelpers';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import {
  JOBS_APPLICANT_FAQ_ARTICLE_ID,
  JOBS_CLIENT_FAQ_ARTICLE_ID,
  JOBS_REJECTED_JOB_CONTRACT_ARTICLE_ID,
} from '@/ui/help/helpArticles';
import { HelpDocModalToggle } from '@/ui/help/HelpDocModal';
import { ButtonLink } from '@/ui/navigation/ButtonLink';
import { lightColors } from '@/ui/theme/palette';
import { useTheme } from '@/ui/theme/themes';

import { AcceptedContractActions } from './AcceptedContractActions';
import type { ContractSituation } from './contractSituation';
import { JobArchiveButton } from './JobArchiveButton';
import { JobShortlistButton } from './JobShortlistButton';
import { HOT_OFFER_COLOR, OFFER_COLOR, UPDATED_COLOR } from './statusColors';
import type { ContractStatusHandlers } from './statusHandlers';

export interface JobContractStatusActionsProps extends ContractStatusHandlers {
  readonly jobPost: JobPost;
  readonly contract: JobContract;
  readonly situation: ContractSituation;
  readonly clientStatus: JobContractClientStatus | null;
  readonly showRespondCta: boolean;
  /** One of the two sides has blocked the other. */
  readonly isBlocked: boolean;
}

/** The next step of one side, as buttons. */
export function JobContractStatusActions(props: JobContractStatusActionsProps) {
  const { situation, showRespondCta, isBlocked, onRespond } = props;
  const { isClient, status, isRejected, isWithdrawn, isPostClosed, hasOtherLeft, isHot } = situation;

  if (isRejected) {
    return <HelpButton articleId={JOBS_REJECTED_JOB_CONTRACT_ARTICLE_ID} filled label={t('learnMore')} />;
  }
  if (status === 'accepted_by_both') return <AcceptedContractActions {...props} />;
  if (isWithdrawn || isPostClosed || hasOtherLeft) {
    return isClient ? <ArchiveToggle {...props} /> : <BoardLink label={t('viewAllJobs')} />;
  }
  if (status === 'proposed_by_applicant') {
    if (isClient) return showRespondCta ? <RespondRow {...props} /> : null;
    return (
      <View style={styles.column}>
        <HelpButton articleId={JOBS_APPLICANT_FAQ_ARTICLE_ID} label={t('faq')} />
        <BoardLink label={t('findMoreJobs')} />
      </View>
    );
  }
  if (status !== 'offered_by_client') return null;
  if (isClient) return <HelpButton articleId={JOBS_CLIENT_FAQ_ARTICLE_ID} label={t('faq')} />;
  return showRespondCta ? (
    <SimpleButton
      bg={lightColors.bg}
      color={isHot ? HOT_OFFER_COLOR : OFFER_COLOR}
      disabled={isBlocked}
      onPress={() => onRespond?.()}
      style="filled"
      textWeight={600}
    >
      {t('reviewOffer')}
    </SimpleButton>
  ) : null;
}

function RespondRow(props: JobContractStatusActionsProps) {
  const { situation, clientStatus, isBlocked, onRespond, onUndecided, onArchive, onShortlist } = props;
  const isArchived = clientStatus === 'archived';
  const isShortlisted = clientStatus === 'shortlisted';
  const look = situation.isUpdated
    ? ({ style: 'filled', bg: lightColors.bg, color: UPDATED_COLOR } as const)
    : ({ style: 'primary' } as const);
  return (
    <View style={styles.row}>
      <View style={styles.main}>
        <SimpleButton {...look} disabled={isBlocked} onPress={() => onRespond?.()} textWeight={600}>
          {t('respond')}
        </SimpleButton>
      </View>
      <JobArchiveButton active={isArchived} onPress={isArchived ? onUndecided : onArchive} />
      <JobShortlistButton active={isShortlisted} onPress={isShortlisted ? onUndecided : onShortlist} />
    </View>
  );
}

/** Tidies away what is over. */
function ArchiveToggle({ clientStatus, onArchive, onUndecided }: JobContractStatusActionsProps) {
  const { colors } = useTheme();
  if (!onArchive) return null;
  const isArchived = clientStatus === 'archived';
  return (
    <SimpleButton
      bg={isArchived ? colors.panel2 : undefined}
      color={isArchived ? colors.semiMuted : undefined}
      height={32}
      onPress={() => (isArchived ? onUndecided?.() : onArchive())}
      style="filled"
      textSize={14}
    >
      {t(isArchived ? 'archived' : 'archive')}
    </SimpleButton>
  );
}

interface HelpButtonProps {
  readonly articleId: string;
  readonly label: string;
  readonly filled?: boolean;
}

function HelpButton({ articleId, label, filled }: HelpButtonProps) {
  return (
    <HelpDocModalToggle articleId={articleId}>
      {(open) => (
        <SimpleButton height={32} onPress={open} style={filled ? 'filled' : 'outline'} textSize={14}>
          {label}
        </SimpleButton>
      )}
    </HelpDocModalToggle>
  );
}

function BoardLink({ label }: { readonly label: string }) {
  return (
    <ButtonLink {...getJobBoardRoute({ refreshKey: null })} buttonStyle="filled" height={32} textSize={14}>
      {label}
    </ButtonLink>
  );
}

const styles = StyleSheet.create({
  column: { gap: 10 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  main: { flex: 1 },
});
