import { StyleSheet, View } from 'react-native';

import { useLoggedInSession } from '@/core/session/SessionProvider';
import { t } from '@/core/texts/translations';
import { ChatListItem } from '@/features/messaging/chat/ChatListItem';
import { getSubmitRoute } from '@/navigation/routeHelpers';
import { useRouter } from '@/navigation/router';
import { showAlertDialog } from '@/ui/dialogs/alertDialogs';
import type { ThemeColors } from '@/ui/theme/palette';

import { canEditSubmission } from '../canEditSubmission';
import { SubmissionCard } from '../card/SubmissionCard';
import { useSubmissionContext } from '../SubmissionContext';
import type { DynamicActivityItem } from './submissionChatItem';

interface SubmissionCardMessageProps {
  readonly item: DynamicActivityItem;
  readonly colors: ThemeColors;
}

/** The submission itself, as the first thing that was sent. */
export function SubmissionCardMessage({ item, colors }: SubmissionCardMessageProps) {
  const { submission } = useSubmissionContext();
  const viewerSession = useLoggedInSession();
  const { navigate, setParams } = useRouter();

  const edit = () => {
    if (canEditSubmission(viewerSession, submission)) {
      navigate(getSubmitRoute({ slug: submission.submitter.slug, submissionId: submission.id }));
    } else {
      void showAlertDialog({ title: t('cannotEdit'), message: t('submissionCannotBeEdited') });
    }
  };

  return (
    <ChatListItem align="right" colors={colors} showTimestamp timestamp={item.dateCreated}>
      <View style={[styles.frame, { borderColor: colors.divider }]}>
        <View style={styles.card}>
          <SubmissionCard
            onEdit={edit}
            onView={() => setParams({ tab: 'detail' })}
            showVerified
            submission={submission}
          />
        </View>
      </View>
    </ChatListItem>
  );
}

const styles = StyleSheet.create({
  frame: {
    maxWidth: 400,
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: 10,
    borderBottomRightRadius: 2,
  },
  card: { width: 290, maxWidth: '100%' },
});
