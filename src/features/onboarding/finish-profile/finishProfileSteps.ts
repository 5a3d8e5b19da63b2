const steps = [
  'email',
  'confirmInfo',
  'accountType',
  'specialty',
  'experience',
  'goals',
  'name',
  'profileTitle',
  'city',
  'links',
  'ageCheck',
  'gender',
  'height',
  'measurements',
  'digitals',
  'introVideo',
  'walkVideo',
  'agency',
  'workPreferences',
  'hiringPreferences',
  'headshot',
  'readyToSubmit',
  'submitLater',
] as const;

/** The questions to a new member; who they are decides which of them come, and in which order. */
export type FinishProfileStep = (typeof steps)[number];

export function parseFinishProfileStep(value: unknown): FinishProfileStep | null {
  return steps.find((step) => step === value) ?? null;
}

export interface NewMember {
  /** Without a name, a specialty or a city. */
  readonly isIncomplete: boolean;
  /** They took over a profile that others had made for them. */
  readonly isProfileInvite: boolean;
  readonly isModel: boolean;
  /** Invited, and acting for an organisation already. */
  readonly isInvitedRep: boolean;
  /** They have begun to add an organisation. */
  readonly hasIncompleteBusiness: boolean;
  /** They signed up in order to submit to a call. */
  readonly comesToSubmit: boolean;
}

type MemberRule = (member: NewMember) => FinishProfileStep | null;

export const getFirstStep = ({
  isIncomplete,
  hasIncompleteBusiness,
  isProfileInvite,
}: Pick<NewMember, 'isIncomplete' | 'hasIncompleteBusiness' | 'isProfileInvite'>): FinishProfileStep => {
  if (isIncomplete || hasIncompleteBusiness) return 'accountType';
  return isProfileInvite ? 'profileTitle' : 'confirmInfo';
};

const isKnownInvitee = ({ isIncomplete, isProfileInvite }: NewMember) => !isIncomplete && isProfileInvite;
const getModelOrAgencyStep: MemberRule = ({ isModel }) => (isModel ? 'ageCheck' : 'agency');

const nextSteps: Readonly<Record<FinishProfileStep, FinishProfileStep | MemberRule | null>> = {
  email: getFirstStep,
  confirmInfo: ({ isInvitedRep }) => (isInvitedRep ? 'headshot' : 'experience'),
  accountType: 'specialty',
  specialty: 'experience',
  experience: 'goals',
  goals: (member) => (isKnownInvitee(member) ? 'workPreferences' : 'profileTitle'),
  profileTitle: (member) => (isKnownInvitee(member) ? 'confirmInfo' : 'name'),
  name: 'city',
  city: 'workPreferences',
  workPreferences: ({ isModel, isProfileInvite }) => {
    if (!isModel) return 'hiringPreferences';
    return isProfileInvite ? 'ageCheck' : 'links';
  },
  hiringPreferences: (member) => (member.isProfileInvite ? getModelOrAgencyStep(member) : 'links'),
  links: getModelOrAgencyStep,
  ageCheck: 'gender',
  gender: 'height',
  height: 'measurements',
  measurements: 'digitals',
  digitals: 'introVideo',
  introVideo: 'walkVideo',
  walkVideo: 'agency',
  agency: 'headshot',
  headshot: ({ comesToSubmit }) => (comesToSubmit ? 'readyToSubmit' : null),
  readyToSubmit: null,
  submitLater: null,
};

/** The next question; null after the last. */
export function getNextStep(step: FinishProfileStep, member: NewMember): FinishProfileStep | null {
  const next = nextSteps[step];
  return typeof next === 'function' ? next(member) : next;
}
