import type { StyleProp, ViewStyle } from 'react-native';

import { isLoggedIn, type Session } from '@/core/session/session';
import { ApprovedLevel } from '@/core/vocabulary/enums';
import { isRep, isStaffAdmin } from '@/domain/profile/permissions';
import type { Profile, ProfileDetail } from '@/domain/profile/profile';
import { useOrgBusinessInfo } from '@/domain/profile/useOrgBusinessInfo';
import { useRefocused } from '@/navigation/focus';

import { CompleteOrgProfileChecklist } from './CompleteOrgProfileChecklist';

interface OrgChecklistProps {
  readonly viewerSession: Session;
  readonly orgProfile: Profile;
  readonly orgDetail: ProfileDetail | null | undefined;
  readonly containerStyle?: StyleProp<ViewStyle>;
  readonly onRefresh?: () => unknown;
}

/** Until an organisation is approved, its people see what is left to do. */
export function ConditionalCompleteOrgProfileChecklist(props: OrgChecklistProps) {
  const { viewerSession, orgProfile } = props;
  const isConcerned = isRep(viewerSession, orgProfile) || isStaffAdmin(viewerSession);
  const isShown = isLoggedIn(viewerSession) && isConcerned && orgProfile.securityLevel < ApprovedLevel;
  return isShown ? <OrgChecklist {...props} /> : null;
}

function OrgChecklist({ orgProfile, orgDetail, containerStyle, onRefresh }: OrgChecklistProps) {
  const { submitted, refresh } = useOrgBusinessInfo(orgProfile);
  useRefocused(() => void refresh());
  if (submitted === null) return null;

  return (
    <CompleteOrgProfileChecklist
      containerStyle={containerStyle}
      onRefresh={onRefresh}
      orgDetail={orgDetail}
      orgInfoSubmitted={submitted}
      orgProfile={orgProfile}
    />
  );
}
