import { showsTrade } from '../discover/showsTrade';
import { getMiles } from '../places/getMiles';
import { records } from '../server/answers';
import type { Call } from '../server/call';
import { showRankedPage } from '../server/pages';
import type { Routes } from '../server/router';
import { simplify } from '../simplify';
import { follows } from './follows';
import { createMemberFilter, getPlace, showOfferings } from './memberFilter';
import { isGone, type Member, members } from './members';
import { showWithWorks } from './networkRoutes';
import { hasSimilarWord } from './similarWords';

/** Nobody reads on for so long: a search counts no further. */
const MOST_FOUND = 10_000;

export const memberSearchRoutes: Routes = {
  'GET /v2/profiles-with-work': (call) => {
    const named = (call.text('slugs') ?? '').split(',').flatMap((slug) => {
      const member = call.db.get(members).bySlug(slug);
      return member && !isGone(member) ? [showWithWorks(call, member)] : [];
    });
    return records('profileWithWork', named);
  },

  /** Members who fit what is asked for, the best known and the nearest first. */
  'GET /v2/discover/top-profiles': (call) =>
    showRankedPage(
      call,
      'profileWithWork',
      () => findMembers(call),
      (member) => ({
        ...showWithWorks(call, member, undefined, (work) =>
          showsTrade(member.profile.defaultSpecialtyName, work),
        ),
        serviceOfferings: showOfferings(member),
      }),
    ),
};

function findMembers(call: Call): readonly Member[] {
  const known = call.db.get(members);
  // Most magazines are found by their names only.
  const all = call.text('search') === null ? known.all : [...known.all, ...known.press];
  const exact = all.filter(createMemberFilter(call));
  // A name that nobody has may be mistyped.
  const isMistyped = exact.length === 0 && call.text('search') !== null;
  const found = isMistyped ? all.filter(createMemberFilter(call, hasSimilarWord)) : exact;
  if (call.text('sort') === 'alphabetical') {
    const named = found.map((member) => ({ member, name: simplify(member.profile.fullName) }));
    // A collator would take longer than the rest of the search.
    return toPages(named.sort((a, b) => (a.name < b.name ? -1 : 1)));
  }
  const getScore = createScore(call);
  const scored = found.map((member) => ({ member, score: getScore(member) }));
  return toPages(scored.sort((a, b) => b.score - a.score));
}

const toPages = (found: readonly { readonly member: Member }[]) =>
  found.slice(0, MOST_FOUND).map(({ member }) => member);

function createScore(call: Call): (member: Member) => number {
  const place = getPlace(call);
  const near = Number.parseFloat(call.text('distanceOffset') ?? '0');
  const halfWay = Number.parseFloat(call.text('distanceDecayLength') ?? '5');
  const known = call.db.get(follows);
  const notableBoost = call.number('notableBoost', 1);
  const boosts: Readonly<Record<string, number>> = {
    pro: call.number('proBoost', 1),
    elite: call.number('eliteBoost', 1),
  };

  return ({ id, profile, detail }) => {
    const fame = (1 + known.of(id).size) * (boosts[profile.profileLevel] ?? 1);
    const distance = place ? Math.max(0, getMiles(place, detail.city) - near) : 0;
    return fame * (profile.notable ? notableBoost : 1) * 0.5 ** (distance / halfWay);
  };
}
