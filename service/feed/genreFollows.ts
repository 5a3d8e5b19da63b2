import type { Db } from '../db';
import { members } from '../profile/members';
import { random } from '../random';
import type { Call } from '../server/call';
import { GENRES, SENSITIVE_GENRES } from './genres';

/** Whom the README logs in: a notice about sensitive works would greet every newcomer. Others have them. */
export const TAME_MEMBERS: readonly string[] = ['mirelapetrosian', 'odetteverhaeghen', 'helenesanderviken'];

/** The genres that each member follows, by member id. */
export function genreFollows(db: Db): Map<number, Set<string>> {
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
      const found = r.chance(0.2) ? r.some(Object.keys(GENRES), 2) : [];
      const isTame = TAME_MEMBERS.includes(profile.slug);
      const rare = isTame ? found.filter((genre) => !SENSITIVE_GENRES.includes(genre)) : found;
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
