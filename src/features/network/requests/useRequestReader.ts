import { getLastChange, isKnownSince, takeMoment } from '@/core/requests/changes';
import { getOwn, type KeyedRecord } from '@/core/store/keyedRecord';
import { useStore } from '@/core/store/store';
import type { Profile } from '@/domain/profile/profile';

/** Reads who waits for an answer: whoever is among them again has asked anew since they were declined here. */
export function useRequestReader() {
  const store = useStore();
  return async <TRequest extends { readonly profile: Profile }>(read: () => Promise<readonly TRequest[]>) => {
    const askedAt = takeMoment();
    const requests = await read();
    store.setState(({ profilesDeclinedSet }) => {
      const isOld = ({ profile: { slug } }: TRequest) =>
        getOwn(profilesDeclinedSet, slug) === true && isDeclineKnown(slug, askedAt);
      const again = requests.filter(isOld).map(({ profile }) => [profile.slug, false] as const);
      if (again.length === 0) return null;
      const declined: KeyedRecord<boolean> = { ...profilesDeclinedSet, ...Object.fromEntries(again) };
      return { profilesDeclinedSet: declined };
    });
    return requests;
  };
}

/** One that has not reached the service yet still holds. */
function isDeclineKnown(slug: string, askedAt: number): boolean {
  const thing = `decline/${slug}`;
  return getLastChange([thing]) > 0 && isKnownSince(askedAt, thing);
}
