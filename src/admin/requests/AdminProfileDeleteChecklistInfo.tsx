import { StyleSheet, View } from 'react-native';

import { snakeCaseToTitleCase, ucFirst } from '@/core/texts/strings';
import { t } from '@/core/texts/translations';
import type {
  AdminProfileSupportRequest,
  DeleteProfileInfo,
} from '@/features/account-deletion/supportRequest';
import { getAdminRoute } from '@/navigation/routeHelpers';
import { TextLink } from '@/ui/navigation/Link';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { DeleteInventoryDisplay } from './DeleteInventoryDisplay';
import { useSupportRequestStatusColor } from './useSupportRequestStatusColor';

interface ChecklistInfoProps {
  readonly info: DeleteProfileInfo;
  readonly deleteRequest: AdminProfileSupportRequest | null;
  readonly showDeleteRequestInfo: boolean;
}

/** What a delete will do to a profile, why, and what goes with it. */
export function AdminProfileDeleteChecklistInfo(props: ChecklistInfoProps) {
  const { info, deleteRequest, showDeleteRequestInfo } = props;
  const { colors } = useTheme();
  const isDone = deleteRequest?.requestStatus === 'processing_completed';

  return (
    <View style={styles.column}>
      {showDeleteRequestInfo ? <RequestStatus deleteRequest={deleteRequest} info={info} /> : null}
      <Text lineHeight={1.4} size={16}>
        {`${t(isDone ? 'profileWas' : 'profileWillBe')} `}
        <Text color={info.canBeDeleted ? colors.failText : colors.warningBg} weight={600}>
          {info.canBeDeleted ? t('deleted').toLowerCase() : t('clearedAndLocked')}
        </Text>
      </Text>
      {info.canBeDeleted ? null : (
        <View>
          {getReasons(info).map(([label, labelType]) => (
            <ChecklistRow key={label} label={label} labelType={labelType} />
          ))}
        </View>
      )}
      {isDone ? null : (
        <>
          <Text size={14} weight={600}>
            {t('dataToBeDeleted')}
          </Text>
          <DeleteInventoryDisplay
            canDelete={info.canBeDeleted}
            deletingSubmissions={false}
            slug={info.profile.slug}
          />
        </>
      )}
    </View>
  );
}

function RequestStatus({ info, deleteRequest }: Pick<ChecklistInfoProps, 'info' | 'deleteRequest'>) {
  const { colors } = useTheme();
  const color = useSupportRequestStatusColor(deleteRequest?.requestStatus);
  if (deleteRequest) {
    return (
      <TextLink {...getAdminRoute(`/support-requests/${deleteRequest.id}`)} size={14}>
        {`${t('deleteRequestStatus')} `}
        <Text color={color}>{snakeCaseToTitleCase(deleteRequest.requestStatus)}</Text>
      </TextLink>
    );
  }
  if (info.expectedRequestStatus !== 'review_required') return null;
  return (
    <Text color={colors.failText} size={18}>
      {snakeCaseToTitleCase(info.expectedRequestStatus)}
    </Text>
  );
}

type LabelType = 'review' | 'warning';

function getReasons(info: DeleteProfileInfo): (readonly [label: string, type: LabelType])[] {
  const reason = info.expectedRequestStatusReason;
  const reasons = [
    [ucFirst(reason ?? ''), 'review', Boolean(reason)],
    [t('hasRecentClaims'), 'review', info.recentClaimedProfiles.length > 0],
    [t('hasUnreviewedSubmissions'), 'review', info.recentUnreviewedSubmissionsCount > 0],
    [t('hasUnpublishedSubmissions'), 'review', info.recentUnpublishedSubmissionsCount > 0],
    [t('isClaimedOrg'), 'warning', info.isClaimedOrgAccount],
    [t('hasSubmissions'), 'warning', info.submittedSubmissionsCount > 0],
    [t('isCredited'), 'warning', info.creditedSubmissionsCount > 0],
  ] as const;
  return reasons.flatMap(([label, type, holds]) => (holds ? [[label, type] as const] : []));
}

function ChecklistRow({ label, labelType }: { readonly label: string; readonly labelType: LabelType }) {
  const { colors } = useTheme();
  const color = labelType === 'review' ? colors.failText : colors.warningBg;
  return (
    <View style={[styles.row, { borderBottomColor: colors.divider }]}>
      <View style={[styles.badge, { backgroundColor: color }]}>
        <Text center color={colors.defaultButtonFg} size={13} weight={700}>
          !
        </Text>
      </View>
      <Text color={color} lineHeight={1.3} size={14} style={styles.label}>
        {label}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: 15 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingVertical: 10, borderBottomWidth: 1 },
  badge: { width: 20, height: 20, justifyContent: 'center', borderRadius: 10 },
  label: { flex: 1 },
});
