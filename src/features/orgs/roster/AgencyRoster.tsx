import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useSession } from '@/core/session/SessionProvider';
import { t } from '@/core/texts/translations';
import { UnclaimedLevel } from '@/core/vocabulary/enums';
import { canEditRoster } from '@/domain/profile/agencyRoster';
import type { ReviewStatus } from '@/domain/profile/agencyRosterApi';
import type { Profile } from '@/domain/profile/profile';
import { getFirstName } from '@/domain/profile/profileNames';
import { countDiscoverFilters, parseDiscoverFilters } from '@/features/discover/filters/discoverFilters';
import { useProfileInviteModal } from '@/features/network/useProfileInviteModal';
import { useRouter } from '@/navigation/router';
import { useRouteParams } from '@/navigation/useRouteParams';
import { useToggleState } from '@/ui/controls/useToggleState';
import { showActionFeedback } from '@/ui/dialogs/showActionFeedback';
import { EmptyTab } from '@/ui/lists/EmptyTab';
import { LoadingContent } from '@/ui/loading/LoadingContent';
import { NiceError } from '@/ui/loading/NiceError';
import { ScrollViewObserver } from '@/ui/scrolling/scrollObserver';
import { useTheme } from '@/ui/theme/themes';

import { AddTalentButton } from './AddTalentButton';
import { AgencyRosterAddTalentModal } from './AgencyRosterAddTalentModal';
import { AgencyRosterNav } from './AgencyRosterNav';
import { RosterList } from './RosterList';
import { EmptyRoster, RosterNotice } from './RosterNotices';
import { useAgencyRosterManager } from './useAgencyRosterManager';

const REFRESH_KEY = 'rosterRefreshKey';

interface AgencyRosterProps {
  readonly agency: Profile;
  readonly cols?: number;
  readonly placeholderHeight: number;
  readonly paddingHorizontal?: number;
}

/** The talents of an agency. The agency itself manages them here. */
export function AgencyRoster(props: AgencyRosterProps) {
  const { agency, cols, placeholderHeight } = props;
  const { isMobile } = useTheme();
  const { paddingHorizontal = isMobile ? 20 : 40 } = props;
  const { replaceParams } = useRouter();
  const canEdit = canEditRoster(useSession(), agency);
  const isUnclaimed = agency.securityLevel === UnclaimedLevel;
  const reviewStatus = useReviewStatus({ canEdit, isUnclaimed });
  const [refreshKey, forceRefresh] = useRefreshKey();
  const filters = parseDiscoverFilters(useRouteParams());
  const roster = useAgencyRosterManager(agency, {
    canEdit,
    filters,
    reviewStatus,
    refreshKey,
    forceRefresh,
  });
  const [isAdding, , openAdd, closeAdd] = useToggleState(false);
  const [inviteModal, invite] = useProfileInviteModal({ sender: agency });
  const { counts, fetcher } = roster;
  const selectStatus = (status: ReviewStatus) => replaceParams({ reviewStatus: status });

  const add = async (profile: Profile) => {
    const failure = await roster.addCreative(profile.slug);
    if (failure) throw failure;
    selectStatus('verified');
    showActionFeedback({
      type: 'info',
      message: t('addedToRoster', { name: getFirstName(profile.fullName) }),
    });
    if (profile.securityLevel === UnclaimedLevel) invite(profile);
  };

  let content: ReactNode = null;
  if (canEdit && roster.hasNobody) {
    content = (
      <EmptyTab minHeight={400} text={t('noTalentAddedYet')}>
        <AddTalentButton height={40} onPress={openAdd} width={200} />
      </EmptyTab>
    );
  } else if (!canEdit || counts) {
    content = (
      <>
        {canEdit && !isUnclaimed ? (
          <AgencyRosterNav onAdd={openAdd} onSelectStatus={selectStatus} reviewStatus={reviewStatus} />
        ) : null}
        {canEdit && counts ? (
          <RosterNotice
            hasVerified={counts.verified > 0}
            onReview={() => selectStatus('unverified')}
            reviewStatus={reviewStatus}
            unverifiedCount={counts.unverified}
          />
        ) : null}
        {roster.actionsReq.error ? <NiceError error={roster.actionsReq.error} /> : null}
        <ScrollViewObserver>
          <LoadingContent req={{ ...fetcher.req, refresh: () => fetcher.refresh() }}>
            {(items) =>
              items.length > 0 ? (
                <RosterList
                  canEdit={canEdit}
                  cols={cols}
                  fetchMore={fetcher.fetchMore}
                  items={items}
                  onInvite={invite}
                  roster={roster}
                />
              ) : (
                <EmptyRoster
                  isSearch={countDiscoverFilters(filters) > 0}
                  onSelectStatus={selectStatus}
                  reviewStatus={reviewStatus}
                  unverifiedCount={counts?.unverified ?? 0}
                />
              )
            }
          </LoadingContent>
        </ScrollViewObserver>
      </>
    );
  }

  return (
    <View style={[styles.roster, { minHeight: placeholderHeight, paddingHorizontal }]}>
      {content}
      {isAdding ? <AgencyRosterAddTalentModal agency={agency} onAdd={add} onClose={closeAdd} /> : null}
      {inviteModal}
    </View>
  );
}

/** Only an editor of a claimed agency chooses; what an unclaimed one says about its talents comes from others. */
function useReviewStatus({
  canEdit,
  isUnclaimed,
}: {
  readonly canEdit: boolean;
  readonly isUnclaimed: boolean;
}): ReviewStatus {
  const { reviewStatus } = useRouteParams();
  if (isUnclaimed) return 'unverified';
  return canEdit && reviewStatus ? (String(reviewStatus as string) as ReviewStatus) : 'verified';
}

/** The key belongs to the visit: who comes back to it finds the roster as they left it. */
function useRefreshKey(): readonly [string, () => void] {
  const { getHistoryStateValue, setHistoryStateValue } = useRouter();
  const [refreshKey, setRefreshKey] = useState(() => String(getHistoryStateValue(REFRESH_KEY) ?? Date.now()));
  useEffect(() => setHistoryStateValue(REFRESH_KEY, refreshKey), [refreshKey, setHistoryStateValue]);
  return [refreshKey, () => setRefreshKey(String(Date.now()))];
}

const styles = StyleSheet.create({ roster: { gap: 20, paddingBottom: 100 } });
