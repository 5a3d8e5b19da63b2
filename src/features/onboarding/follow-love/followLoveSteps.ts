import type { LoggedInSession } from '@/core/session/session';

const steps = ['titleCard', 'followGenres', 'connectionFinder', 'loveWorks', 'followPeople'] as const;

/** What fills a new member's feed and network. */
export type FollowLoveStep = (typeof steps)[number];

export function parseFollowLoveStep(value: unknown): FollowLoveStep {
  return steps.find((step) => step === value) ?? 'titleCard';
}

/** Null after the last step. Contacts are looked through only when a link asks for it. */
export function getNextFollowLoveStep(
  step: FollowLoveStep,
  { canFollow }: { readonly canFollow: boolean },
): FollowLoveStep | null {
  switch (step) {
    case 'titleCard':
      return 'followGenres';
    case 'followGenres':
    case 'connectionFinder':
      return 'loveWorks';
    case 'loveWorks':
      return canFollow ? 'followPeople' : null;
    case 'followPeople':
      return null;
  }
}

export interface FollowLoveStepProps {
  readonly viewerSession: LoggedInSession;
  /** The page that the member came for. */
  readonly target: string;
  readonly refreshKey: number;
  readonly navigating: boolean;
  readonly onContinue: () => void;
}
