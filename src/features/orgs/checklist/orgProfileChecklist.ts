import type { TextKey } from '@/core/texts/translations';
import type { Profile, ProfileDetail } from '@/domain/profile/profile';
import { isAgencyProfile, isPublisherProfile } from '@/domain/profile/profileRules';
import type { RouteRecord } from '@/navigation/routeNames';

interface OrgTask {
  /** The key of its words. */
  readonly name: TextKey;
  readonly completed: boolean;
  /** Where it is done. */
  readonly route: RouteRecord;
}

interface ChecklistInput {
  readonly orgProfile: Profile;
  readonly orgDetail: ProfileDetail | null | undefined;
  /** Null while it is unknown. */
  readonly orgInfoSubmitted: boolean | null;
}

/** What an organisation needs before others can decide to work with it. */
export function getOrgProfileChecklist({ orgProfile, orgDetail, orgInfoSubmitted }: ChecklistInput): {
  readonly tasks: readonly OrgTask[];
  readonly progressPercent: number;
} {
  const { slug, fullName, defaultSpecialtyName, cityName, logoUuid } = orgProfile;
  const { website, instagram } = orgDetail?.contact ?? {};
  const getRoute = (routeName: RouteRecord['routeName'], params = {}): RouteRecord => ({
    routeName,
    params: { slug, ...params },
  });

  const tasks: OrgTask[] = [
    {
      name: 'nameAndBasicInfo',
      completed: Boolean(fullName && defaultSpecialtyName && cityName),
      route: getRoute('settings-detail', { section: 'profile' }),
    },
    {
      name: 'businessLinks',
      completed: Boolean(website || (instagram && !isAgencyProfile(orgProfile))),
      route: getRoute('links-setup'),
    },
    ...(isPublisherProfile(orgProfile)
      ? ([
          { name: 'orgInfo', completed: orgInfoSubmitted === true, route: getRoute('business-info-setup') },
          { name: 'orgLogo', completed: Boolean(logoUuid), route: getRoute('logo-setup') },
        ] as const)
      : []),
    {
      name: 'orgPhotos',
      completed: (orgDetail?.publicWorkCount ?? 0) > 0,
      route: getRoute('add-work', { source: 'profileChecklist' }),
    },
  ];
  const doneCount = tasks.filter(({ completed }) => completed).length;
  return { tasks, progressPercent: Math.round((100 * doneCount) / tasks.length) };
}
