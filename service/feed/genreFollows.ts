import type { Db } from '../db';
import { members } from '../profile/members';
import type { Call } from '../server/call';
import { random } from '../random';
import { GENRES } from './genres';

/** The genres that each member follows, by member id. */
export function genreFollows(db: Db): ReadonlyMap<number, Set<string>> {
  const liked = [
    'fashion',
    'portrait',
    'beauty',
    'fine-art',
    'men',
    'travel',
    'street',
    'hair',
    'visual-art',
    'wedding',
  ];
  return new Map(
    db.get(members).all.map(({ id, profile }) => {
      const r = random('genres', id);
      const creative = profile.profileType === 'creative' && profile.securityLevel >= 20;
      const rare = r.chance(0.2) ? r.some(Object.keys(GENRES), 2) : [];
      return [id, new Set(creative ? [...r.some(liked, r.whole(2, 6)), ...rare] : [])];
    }),
  );
}

/** The genres of the member that the query names, or else of the viewer. */
export function getFollowedGenres(call: Call): readonly string[] {
  const slug = call.text('forProfileSlug');
  const member = slug ? call.db.get(members).bySlug(slug) : call.viewer;
  return member ? [...(call.db.get(genreFollows).get(member.id) ?? [])] : [];
}
