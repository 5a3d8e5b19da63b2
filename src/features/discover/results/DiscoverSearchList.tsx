import { StyleSheet, View } from 'react-native';

import { formatNumber } from '@/core/texts/strings';
import { t } from '@/core/texts/translations';
import type { Profile } from '@/domain/profile/profile';
import type { ProfileWithWork } from '@/domain/profile/profileCollections';
import { ProfileListWithWork } from '@/features/network/people/ProfileListWithWork';
import { WorkPreferencesButton } from '@/features/profile-edit/work-preferences/WorkPreferencesButton';
import { Spinner2 } from '@/ui/controls/Spinner2';
import { NoResults } from '@/ui/lists/NoResults';
import { LoadingContent } from '@/ui/loading/LoadingContent';
import { NiceError } from '@/ui/loading/NiceError';
import { useScrollViewObserverForceVisibilityCheck } from '@/ui/scrolling/scrollObserver';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import type { DiscoverFilters } from '../filters/discoverFilters';
import type { DiscoverSearchResults } from './useDiscoverSearchResults';

/** The service counts no further. */
const MOST_COUNTED = 10_000;

interface DiscoverSearchListProps extends DiscoverSearchResults {
  readonly filters: DiscoverFilters;
  readonly paddingLeft: number;
}

/** How many members fit the filters, and who they are. */
export function DiscoverSearchList(props: DiscoverSearchListProps) {
  const { fetcher, paddingLeft } = props;
  const { data, error } = fetcher.req;
  useScrollViewObserverForceVisibilityCheck(data !== null);

  return (
    <View style={styles.list}>
      {/* Whom the member has found stays in sight when a later page fails. */}
      <LoadingContent
        onRetry={() => fetcher.refresh()}
        req={{ data, error: data ? null : error }}
        style={styles.panel}
      >
        {(members) =>
          members.length === 0 ? (
            <NoResults hint={t('noResultsHint')} />
          ) : (
            <View style={{ paddingHorizontal: paddingLeft }}>
              <ResultCount total={fetcher.total} />
              <Members {...props} members={members} />
              <ListEnd fetcher={fetcher} />
            </View>
          )
        }
      </LoadingContent>
    </View>
  );
}

function ResultCount({ total }: { readonly total: number | null }) {
  const { colors } = useTheme();
  const text = total ? `${formatNumber(total)}${total === MOST_COUNTED ? '+' : ''}` : null;
  return (
    <View style={styles.count}>
      {text ? (
        <Text color={colors.semiMuted} size={14}>
          {t('showingCountTotalResults', { count: total, total: text })}
        </Text>
      ) : null}
    </View>
  );
}

interface MembersProps extends DiscoverSearchListProps {
  readonly members: readonly ProfileWithWork[];
}

function Members({ members, filters, fetcher, collectionId, excludeSensitiveContent }: MembersProps) {
  const isForWork = Boolean(filters.workPreferencesBoost || filters.workPreferences);
  const renderOfferedWork = ({ id }: Profile, padding: number) => {
    const member = members.find(({ profile }) => profile.id === id);
    return member ? <OfferedWork member={member} padding={padding} /> : null;
  };
  return (
    <ProfileListWithWork
      excludeSensitiveContent={excludeSensitiveContent}
      fetchMore={fetcher.fetchMore}
      id={collectionId}
      profiles={members.map(({ profile }) => profile)}
      renderContextContent={isForWork ? renderOfferedWork : undefined}
      workCategorySlug={filters.genre}
    />
  );
}

function ListEnd({ fetcher }: Pick<DiscoverSearchResults, 'fetcher'>) {
  const { colors } = useTheme();
  const { error, loading } = fetcher.req;
  if (error && !loading) {
    return (
      <NiceError buttonLabel={t('retry')} colors={colors} error={error} onButtonPress={fetcher.fetchMore} />
    );
  }
  return fetcher.complete ? null : <Spinner2 />;
}

interface OfferedWorkProps {
  readonly member: ProfileWithWork;
  /** The inner spacing of the card. */
  readonly padding: number;
}

/** Which work a member of the results is open to. */
function OfferedWork({ member: { profile, serviceOfferings = [] }, padding }: OfferedWorkProps) {
  const { colors } = useTheme();
  const offers = (wanted: boolean) =>
    serviceOfferings.length > 0 ? serviceOfferings.some(({ isPaid }) => isPaid === wanted) : null;
  return (
    <WorkPreferencesButton
      color={colors.profileContext}
      containerStyle={{
        marginTop: -padding / 2,
        paddingTop: padding / 2,
        paddingBottom: padding,
        paddingHorizontal: padding,
      }}
      paidProjects={offers(true)}
      profile={profile}
      textSize={12}
      unpaidCollaborations={offers(false)}
    />
  );
}

const styles = StyleSheet.create({
  list: { paddingBottom: 40 },
  panel: { minHeight: 200 },
  count: { height: 40, justifyContent: 'center' },
});
