import { StyleSheet, useWindowDimensions, View } from 'react-native';

import type { LoggedInSession } from '@/core/session/session';
import { isDesktopWidth } from '@/core/settings/thisPlatform';
import { t } from '@/core/texts/translations';
import type { Submission } from '@/domain/submissions/submission';
import { useReportContentModal } from '@/features/safety/report/useReportContentModal';
import { useNavDimensions } from '@/navigation/navDimensions';
import { getSubmitRoute } from '@/navigation/routeHelpers';
import { useRouteParams } from '@/navigation/useRouteParams';
import { IconButton } from '@/ui/controls/IconButton';
import { useToggleState } from '@/ui/controls/useToggleState';
import { ArchiveIcon } from '@/ui/icons/ArchiveIcon';
import { MoreIcon } from '@/ui/icons/MoreIcon';
import { UnarchiveIcon } from '@/ui/icons/UnarchiveIcon';
import { ButtonLink } from '@/ui/navigation/ButtonLink';
import { CallForWorkLink } from '@/ui/navigation/CallForWorkLink';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';
import { useHasLargeText } from '@/ui/theme/useTextScale';

import { canEditSubmission } from '../canEditSubmission';
import { SubmissionCallLine } from '../SubmissionCallLine';
import { SubmissionStatusIcon } from '../SubmissionStatusIcon';
import { type SubmissionActions, SubmissionActionsSheet } from './SubmissionActionsSheet';
import { SubmissionDetailTabs } from './SubmissionDetailTabs';

const TABS_HEIGHT = 40;

interface SubmissionHeaderProps extends SubmissionActions {
  readonly viewerSession: LoggedInSession;
  readonly submission: Submission;
  readonly titlePosition: 'center' | 'left';
}

/** What a submission is called, where it went and what can be done with it. */
export function SubmissionHeader(props: SubmissionHeaderProps) {
  const { viewerSession, submission, titlePosition, ...actions } = props;
  const { tab } = useRouteParams();
  const { subnavHeight } = useNavDimensions();
  const barHeight = subnavHeight + (useHasLargeText() ? 8 : 0);
  const { colors } = useTheme();
  const { width } = useWindowDimensions();
  const isDesktop = isDesktopWidth(width);
  const isLeft = isDesktop && titlePosition === 'left';

  return (
    <View
      style={{ height: barHeight + (isDesktop ? 0 : TABS_HEIGHT), zIndex: 2, backgroundColor: colors.bg }}
    >
      <View style={[styles.bar, { height: barHeight }, !isDesktop && styles.narrow, isLeft && styles.left]}>
        <SubmissionTitle isDesktop={isDesktop} isLeft={isLeft} submission={submission} />
      </View>
      {isDesktop ? null : (
        <SubmissionDetailTabs height={TABS_HEIGHT} selectedTab={tab === 'detail' ? 'detail' : 'chat'} />
      )}
      <View style={[styles.buttons, { height: barHeight }]}>
        <ActionButtons
          {...actions}
          isDesktop={isDesktop}
          submission={submission}
          viewerSession={viewerSession}
        />
      </View>
    </View>
  );
}

interface SubmissionTitleProps {
  readonly submission: Submission;
  readonly isDesktop: boolean;
}

function SubmissionTitle({
  submission,
  isDesktop,
  isLeft,
}: SubmissionTitleProps & { readonly isLeft: boolean }) {
  const { colors } = useTheme();
  const { title, status, category } = submission;
  return (
    <View style={isDesktop ? styles.wideTitle : styles.title}>
      <View style={[styles.titleLine, isLeft && styles.leftTitleLine]}>
        <View style={styles.status}>
          <SubmissionStatusIcon status={status} />
        </View>
        <Text accessibilityRole="header" numberOfLines={1} size={14} style={styles.titleText} weight={600}>
          {title || t('untitledSubmission')}
        </Text>
      </View>
      <CallForWorkLink
        catSlug={category.slug}
        groupId="submissionHeader"
        hitSlop={{ top: 30, bottom: 8 }}
        orgSlug={category.owner.slug}
      >
        <SubmissionCallLine
          align={isDesktop ? undefined : 'center'}
          color={colors.muted}
          submission={submission}
          weight={500}
        />
      </CallForWorkLink>
    </View>
  );
}

interface ActionButtonsProps extends SubmissionActions, SubmissionTitleProps {
  readonly viewerSession: LoggedInSession;
}

function ActionButtons({ viewerSession, isDesktop, ...actions }: ActionButtonsProps) {
  const { submission, onArchive, onUnarchive } = actions;
  const { id, submitter, archivedDate } = submission;
  const [isOpen, toggle, , close] = useToggleState(false);
  const [reportModal, report] = useReportContentModal({
    content: { type: 'submission', context: submission },
    description: t('submissionReportDescription'),
  });
  const canEdit = canEditSubmission(viewerSession, submission);

  return (
    <>
      {canEdit && isDesktop ? (
        <View style={styles.edit}>
          <ButtonLink
            {...getSubmitRoute({ slug: submitter.slug, submissionId: id })}
            buttonStyle="outline"
            height={32}
            textSize={14}
          >
            {t('edit')}
          </ButtonLink>
        </View>
      ) : null}
      {archivedDate ? (
        <IconButton icon={UnarchiveIcon} label={t('unarchive')} onPress={onUnarchive} />
      ) : (
        <IconButton icon={ArchiveIcon} label={t('archive')} onPress={onArchive} />
      )}
      <IconButton icon={MoreIcon} label={t('more')} onPress={toggle} />
      {isOpen ? (
        <SubmissionActionsSheet {...actions} canEdit={canEdit} onClose={close} onReport={report} />
      ) : null}
      {reportModal}
    </>
  );
}

const styles = StyleSheet.create({
  bar: { alignItems: 'center', justifyContent: 'center' },
  narrow: { paddingHorizontal: 85 }, // as much as the buttons take
  left: { alignItems: 'flex-start', paddingLeft: 20 },
  title: { width: '100%', maxWidth: 300, gap: 2 },
  wideTitle: { maxWidth: 300, gap: 2 },
  titleLine: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  leftTitleLine: { justifyContent: 'flex-start' },
  titleText: { flexShrink: 1 },
  status: { width: 23 },
  buttons: {
    position: 'absolute',
    top: 0,
    right: 0,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: 20,
    paddingRight: 10,
  },
  edit: { width: 60 },
});
