import type { ProfileDupe } from '@/features/profile/profileDupe';
import { isAsked, readText } from '@/navigation/readParams';
import type { RouteParams } from '@/navigation/routeNames';

const steps = ['chooseProfiles', 'verifyIdentity', 'verifyEmail', 'merge'] as const;

export type DupeListStep = (typeof steps)[number];

/** What the wizard knows from one screen to the next. */
interface DupeListParams {
  readonly step: DupeListStep;
  readonly isSignup: boolean;
  /** The member's own, then the chosen ones in the order of choosing. */
  readonly slugs: readonly string[];
  /** Where a member who gives up goes back to. */
  readonly target: string | null;
  readonly source: string | null;
  /** Whose duplicates staff look at. */
  readonly slug: string | null;
}

export function readDupeListParams({ step, signup, slugs, ...params }: RouteParams): DupeListParams {
  return {
    step: steps.find((one) => one === step) ?? 'chooseProfiles',
    isSignup: isAsked(signup),
    slugs:
      readText(slugs)
        ?.trim()
        .split(/\s*,\s*/) ?? [],
    target: readText(params.target),
    source: readText(params.source),
    slug: readText(params.slug),
  };
}

/** For the screen of another step. */
export function writeDupeListParams({ step, isSignup, slugs, target, source }: DupeListParams): RouteParams {
  return {
    step,
    signup: isSignup,
    slugs: slugs.join(','),
    ...(target && { target }), // the link of a mail names only what there is
    ...(source && { source }),
  };
}

export function getSelectedDupes(dupes: readonly ProfileDupe[], slugs: readonly string[]): ProfileDupe[] {
  return slugs.flatMap((slug) => dupes.find(({ profile }) => profile.slug === slug) ?? []);
}

/** What the list gives each of its steps. */
export interface DupeListStepProps {
  readonly isSignup: boolean;
  readonly navigating: boolean;
  readonly onSkip: () => void;
}
