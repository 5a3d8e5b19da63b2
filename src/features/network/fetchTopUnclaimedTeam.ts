import type { ApiClient } from '@/core/api/ApiClient';
import { distinctBy, groupBy } from '@/core/lists';
import { copyKeyedRecord, getOwn, type KeyedRecord } from '@/core/store/keyedRecord';
import { UnclaimedLevel } from '@/core/vocabulary/enums';
import { fetchWorksForProfile } from '@/domain/works/profileWorkApi';
import type { Work } from '@/domain/works/work';
import { aggregateCredits, type AggregatedCredit } from '@/domain/works/workCredits';

import type { Invite } from './invite';
import { fetchInvitesSentToProfiles } from './inviteApi';
import { inviteSentRecently } from './inviteRules';

const LATEST_WORK_COUNT = 50;

/** The people of one or more works, some of whom have no account yet. */
export interface UnclaimedTeam {
  readonly works: readonly Work[];
  readonly aggCredits: readonly AggregatedCredit[];
  readonly unclaimedCredits: readonly AggregatedCredit[];
  /** One invite for all who are missing. */
  readonly teamInvite: Invite | null;
  /** The latest invite that the profile sent to each person, with the shares of all of them, the newest first. */
  readonly allInvitesBySlug: KeyedRecord<Invite>;
}

export interface TopUnclaimedTeamParams {
  /** Whose works count. */
  readonly forProfileSlug: string;
  /** The member who would send the invite. */
  readonly viewerSlug: string;
  /** The team of the latest work, or the one with most people to ask. */
  readonly sort: 'workPosted' | 'mostUnclaimed';
}

/** The one team whose missing people the member is asked to invite; null when nobody is missing. */
export async function fetchTopUnclaimedTeam(
  apiClient: ApiClient,
  { forProfileSlug, viewerSlug, sort }: TopUnclaimedTeamParams,
): Promise<UnclaimedTeam | null> {
  const teams = await fetchRecentTeams(apiClient, forProfileSlug);
  const getScore = sort === 'mostUnclaimed' ? countPeopleToAsk : getPostingDate;
  const [team] = teams
    .filter(({ unclaimedCredits }) => unclaimedCredits.length > 0)
    .sort((a, b) => getScore(b) - getScore(a));
  if (!team) return null;

  const teamInvite =
    findTeamInvite(team) ?? (await fetchTeamInvite(apiClient, team, [forProfileSlug, viewerSlug]));
  return { ...team, teamInvite };
}

async function fetchRecentTeams(apiClient: ApiClient, slug: string): Promise<UnclaimedTeam[]> {
  const page = { type: 'latest', limit: LATEST_WORK_COUNT, offset: 0 } as const;
  const { works } = await fetchWorksForProfile({ apiClient, slug, ...page });
  const teams = groupByTeam(works).map((teamWorks) => {
    const aggCredits = aggregateCredits(teamWorks);
    const unclaimedCredits = aggCredits.filter(
      ({ creditedProfile }) => creditedProfile.securityLevel === UnclaimedLevel,
    );
    return { works: teamWorks, aggCredits, unclaimedCredits };
  });

  const people = teams.flatMap(({ unclaimedCredits }) =>
    unclaimedCredits.map(({ creditedProfile }) => creditedProfile.id),
  );
  const invites = await fetchInvitesSentToProfiles(apiClient, {
    forProfileSlug: slug,
    profileIds: [...new Set(people)],
  });
  const allInvitesBySlug = getLatestInvites(invites);
  return teams.map((team) => ({ ...team, teamInvite: null, allInvitesBySlug }));
}

/** Works that credit the same people. Those of one person alone come first: their keys are numbers. */
function groupByTeam(works: readonly Work[]): Work[][] {
  return Object.values(groupBy(works, (work) => getTeamIds(work).join()));
}

function getTeamIds({ credits }: Work): number[] {
  const current = credits.filter(({ status, deletedDate }) => status === 'approved' && !deletedDate);
  return distinctBy(current, ({ creditedProfile }) => creditedProfile.id)
    .map(({ creditedProfile }) => creditedProfile.id)
    .sort((a, b) => a - b);
}

function getLatestInvites(invites: readonly Invite[]): KeyedRecord<Invite> {
  const latest = copyKeyedRecord<Invite>(null);
  for (const invite of invites) {
    for (const { profile } of invite.recipients) {
      const known = getOwn(latest, profile.slug);
      const shares = [...(known?.shares ?? []), ...invite.shares].sort(
        (a, b) => b.dateCreated - a.dateCreated,
      );
      const newest = known && known.dateCreated > invite.dateCreated ? known : invite;
      latest[profile.slug] = { ...newest, shares };
    }
  }
  return latest;
}

const getPostingDate = ({ works: [work] }: UnclaimedTeam) => work?.dateMadePublic ?? 0;

/** Whoever was not asked lately counts for more than any number of the others. */
function countPeopleToAsk({ unclaimedCredits, allInvitesBySlug }: UnclaimedTeam): number {
  const toAsk = unclaimedCredits.filter(({ creditedProfile }) => {
    const invite = getOwn(allInvitesBySlug, creditedProfile.slug);
    return !invite || !inviteSentRecently(invite);
  });
  return 100 * toAsk.length + unclaimedCredits.length;
}

/** An invite that went to all who are missing. */
function findTeamInvite({ unclaimedCredits, allInvitesBySlug }: UnclaimedTeam): Invite | undefined {
  return unclaimedCredits
    .flatMap(({ creditedProfile }) => getOwn(allInvitesBySlug, creditedProfile.slug) ?? [])
    .find(({ recipients }) =>
      unclaimedCredits.every(({ creditedProfile }) =>
        recipients.some(({ profile }) => profile.id === creditedProfile.id),
      ),
    );
}

function fetchTeamInvite(
  apiClient: ApiClient,
  { aggCredits }: UnclaimedTeam,
  senderSlugs: readonly string[],
): Promise<Invite | null> {
  const others = aggCredits.filter(({ creditedProfile }) => !senderSlugs.includes(creditedProfile.slug));
  const profileIds = others.map(({ creditedProfile }) => creditedProfile.id).join();
  return apiClient.getRecord<Invite>('/v2/multi-profile-invite', 'invite', { profileIds });
}
