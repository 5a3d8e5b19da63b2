import { isProfileIncomplete } from '@/core/session/isProfileIncomplete';
import type { LoggedInSession } from '@/core/session/session';
import type { TextKey } from '@/core/texts/translations';
import { AdminLevel, ApprovedLevel } from '@/core/vocabulary/enums';
import { hasContactInfo } from '@/domain/links/contactLinks';
import { countMeasurements } from '@/domain/measurements/measurements';
import { getAddWorkRoute, getModelCheckupRoute, getSettingsRoute } from '@/navigation/routeHelpers';
import type { RouteRecord } from '@/navigation/routeNames';

interface ProfileChecklistItem {
  readonly completed: boolean;
  /** Where it is done. */
  readonly route: RouteRecord;
}

export interface ProfileChecklist {
  /** By the key of the item's words. */
  readonly checklist: Readonly<Partial<Record<TextKey, ProfileChecklistItem>>>;
  /** In the order in which they stand. */
  readonly keys: readonly TextKey[];
  readonly progressPercent: number;
}

type Subject = Pick<LoggedInSession, 'profile' | 'detail'>;

/** What a person's profile needs before it says who they are. */
export function getProfileChecklist({ profile, detail }: Subject): ProfileChecklist {
  const { slug } = profile;
  const settings = getSettingsRoute({ slug, section: 'profile' });
  const checklist: Partial<Record<TextKey, ProfileChecklistItem>> = {
    nameAndBasicInfo: { completed: !isProfileIncomplete(profile), route: settings },
    portfolioPhotos: {
      completed: Boolean(detail.publicWorkCount),
      route: getAddWorkRoute({ slug, source: 'profileChecklist' }),
    },
    headshot: { completed: Boolean(profile.headshotUuid), route: settings },
    links: { completed: hasContactInfo(detail.contact ?? {}), route: settings },
    ...(profile.defaultSpecialtyName === 'Model' && {
      modelCard: {
        completed: countMeasurements(detail.measurements, profile.gender) > 0,
        route: getModelCheckupRoute({ slug }),
      },
    }),
  };
  const items = Object.values(checklist);
  const doneCount = items.filter(({ completed }) => completed).length;
  return {
    checklist,
    keys: Object.keys(checklist) as TextKey[],
    progressPercent: Math.round((100 * doneCount) / items.length),
  };
}

export function shouldShowCompleteProfileChecklist(
  session: Subject,
  { checkSecurityLevel = true }: { readonly checkSecurityLevel?: boolean } = {},
): boolean {
  const { profile, detail } = session;
  if (profile.securityLevel === AdminLevel || detail.managedReps?.length) return false;
  if (profile.profileType !== 'creative') return false;
  const isWaiting = checkSecurityLevel && profile.securityLevel < ApprovedLevel;
  return isWaiting || getProfileChecklist(session).progressPercent < 100;
}
