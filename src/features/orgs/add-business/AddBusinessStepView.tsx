import { useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { getDefaultOrgForRep } from '@/core/session/managedProfiles';
import type { LoggedInSession } from '@/core/session/session';
import { useSessionContext } from '@/core/session/SessionProvider';
import { t } from '@/core/texts/translations';
import { trackEvent } from '@/core/tracking/tracking';
import { parseOrgAccountType } from '@/domain/profile/profileRules';
import { LinksStep } from '@/features/onboarding/finish-profile/LinksStep';
import { PersonalNameStep } from '@/features/onboarding/finish-profile/PersonalNameStep';
import { ProfileTitleStep } from '@/features/onboarding/finish-profile/ProfileTitleStep';
import { HiringPreferencesWizard } from '@/features/onboarding/hiring/HiringPreferencesWizard';
import { parseHiringPreferencesWizardStep } from '@/features/onboarding/hiring/hiringSteps';
import { OrgBusinessInfoSetupContent } from '@/features/orgs/business-info/OrgBusinessInfoSetupContent';
import { useIsFocused } from '@/navigation/focus';
import { useRouter } from '@/navigation/router';
import { useRouteParams } from '@/navigation/useRouteParams';
import { Spinner2 } from '@/ui/controls/Spinner2';
import { LoadingContent } from '@/ui/theme/LoadingContent';

import { AddBusinessReviewStep } from './AddBusinessReviewStep';
import { type AddBusinessStep, needsOrganisation } from './addBusinessSteps';
import { AddLogoStep } from './AddLogoStep';
import { BusinessNameStep } from './BusinessNameStep';
import { BusinessSpecialtyStep } from './BusinessSpecialtyStep';
import { LegacyOrgStep } from './LegacyOrgStep';
import { RepTitleStep } from './RepTitleStep';
import { SelectBusinessAccountTypeStep } from './SelectBusinessAccountTypeStep';
import { SelectGoalsStep } from './SelectGoalsStep';
import { SelectHeadquarterLocationStep } from './SelectHeadquarterLocationStep';
import { useAddBusinessAnswers } from './useAddBusinessAnswers';
import { useAddBusinessWay } from './useAddBusinessWay';
import { type NewBusiness, useNewBusiness } from './useNewBusiness';

interface AddBusinessStepViewProps {
  readonly session: LoggedInSession;
  readonly step: AddBusinessStep;
}

export function AddBusinessStepView({ session, step }: AddBusinessStepViewProps) {
  const business = useNewBusiness(session);
  const way = useAddBusinessWay(session, step, business);
  const answers = useAddBusinessAnswers(session, business, way);
  const { draft, slug, account, error, isSignup } = business;
  const isPreset = usePresetType(business, answers.keepAccountType);
  useStartWithoutOrganisation(step, business);

  const trackView = useEffectEvent(() => {
    void trackEvent(session, { type: 'viewedAddBusinessStep', data: { step, isSignup } });
  });
  useEffect(() => trackView(), [step, isSignup]);

  if (error) {
    return (
      <LoadingContent req={{ data: null, error, refresh: business.refresh }} style={styles.center}>
        {() => null}
      </LoadingContent>
    );
  }
  if (!draft.isLoaded || isPreset || (!account && (slug || needsOrganisation(step)))) {
    return (
      <View style={styles.center}>
        <Spinner2 timeout={500} />
      </View>
    );
  }
  const props = { session, step, business, way, answers };
  return account && needsOrganisation(step) ? (
    <SetupStep {...props} account={account} />
  ) : (
    <QuestionStep {...props} />
  );
}

interface StepProps extends AddBusinessStepViewProps {
  readonly business: NewBusiness;
  readonly way: ReturnType<typeof useAddBusinessWay>;
  readonly answers: ReturnType<typeof useAddBusinessAnswers>;
}

/** What is asked before the organisation is created. */
function QuestionStep({ session, step, business, way, answers }: StepProps) {
  const { refreshSession } = useSessionContext();
  const { draft, slug, account, specialtyName, shownName, rep } = business;
  const accountType = business.accountType ?? 'business';
  const loading = answers.isSaving || way.isLeaving;

  switch (step) {
    case 'accountType':
      return (
        <SelectBusinessAccountTypeStep
          loading={loading}
          onSelect={(type, specialty) => void answers.chooseAccountType(type, specialty)}
          readonly={Boolean(account?.profile.organizationAccountType)}
          selected={business.accountType}
          specialtyName={specialtyName}
        />
      );
    case 'businessSpecialty':
      return (
        <BusinessSpecialtyStep
          onSelect={(name) => void answers.chooseSpecialty(name)}
          organizationAccountType={accountType}
          selected={specialtyName}
        />
      );
    case 'goals':
      return (
        <SelectGoalsStep
          initialGoals={draft.data?.selectedGoals ?? null}
          loading={loading}
          onSelectGoals={(goals, otherGoals) => void answers.chooseGoals(goals, otherGoals)}
          organizationAccountType={accountType}
          organizationSpecialtyName={specialtyName}
          orgSlug={slug}
        />
      );
    case 'businessName':
      return (
        <BusinessNameStep
          loading={loading}
          onSelect={(name) => void answers.chooseName(name)}
          organizationAccountType={accountType}
          selected={business.name ?? session.profile.businessName ?? null}
        />
      );
    case 'personalName':
      return (
        <PersonalNameStep
          allowBusinessName={false}
          canGoBack
          onContinue={() => {
            void refreshSession();
            way.goOn();
          }}
          session={session}
        />
      );
    case 'repTitle':
      return (
        <RepTitleStep
          onSelect={(title) => void answers.chooseTitle(title)}
          organizationAccountType={accountType}
          organizationName={shownName}
          selected={rep?.title ?? draft.data?.title ?? null}
          specialtyName={specialtyName}
        />
      );
    case 'headquarterLocation':
      return (
        <SelectHeadquarterLocationStep
          editorSession={session}
          loading={loading}
          onSelect={(city) => void answers.chooseHeadquarters(city)}
          organizationName={shownName}
          selected={account?.detail.city ?? draft.data?.city ?? null}
        />
      );
    default:
      return session.profile.contactName && !getDefaultOrgForRep(session.detail) ? (
        <LegacyOrgStep viewerSession={session} />
      ) : (
        <ProfileTitleStep
          imageName="profileTitleBusiness"
          navigating={way.isLeaving}
          onContinue={() => way.goOn()}
          subtitle={t('createBusinessProfileHint')}
          title={t('createBusinessProfile')}
        />
      );
  }
}

/** What completes the organisation once it is there. */
function SetupStep({
  session,
  step,
  account,
  business,
  way,
}: StepProps & { readonly account: LoggedInSession }) {
  const { substep } = useRouteParams();
  const { slug } = account.profile;
  const { refresh } = business;
  const finish = (type: 'finishedBusinessLinksStep' | 'finishedBusinessLogoStep') => {
    void trackEvent(session, { type, data: { slug } });
    void refresh();
    way.goOn();
  };

  switch (step) {
    case 'links':
      return (
        <LinksStep
          account={account}
          navigating={way.isLeaving}
          onContinue={() => finish('finishedBusinessLinksStep')}
          ownerAccount={session}
        />
      );
    case 'hiringPrefs':
      return (
        <HiringPreferencesWizard
          account={account}
          onChangeStep={(next) => way.open('hiringPrefs', { substep: next })}
          onComplete={() => way.goOn()}
          step={parseHiringPreferencesWizardStep(substep)}
          version="long"
        />
      );
    case 'logo':
      return (
        <AddLogoStep
          navigating={way.isLeaving}
          onContinue={() => finish('finishedBusinessLogoStep')}
          onRemoveLogo={() => void refresh()}
          onUploadLogo={() => void refresh()}
          org={account.profile}
        />
      );
    case 'about':
      return (
        <OrgBusinessInfoSetupContent
          editorSession={session}
          navigating={way.isLeaving}
          onContinue={() => way.goOn()}
          orgAccount={account}
        />
      );
    default:
      return (
        <AddBusinessReviewStep
          loading={way.isLeaving}
          onContinue={() => void way.finish()}
          orgAccount={account}
          refreshOrgAccount={refresh}
        />
      );
  }
}

/** Links may say what kind of business it is: the first question is answered then. True until it is kept. */
function usePresetType(
  { draft, slug }: NewBusiness,
  keep: ReturnType<typeof useAddBusinessAnswers>['keepAccountType'],
): boolean {
  const { orgType, accountType } = useRouteParams();
  const router = useRouter();
  const type = parseOrgAccountType(orgType ?? accountType);
  const hasBegunRef = useRef(false);

  const begin = useEffectEvent(async () => {
    if (!type || hasBegunRef.current) return;
    hasBegunRef.current = true;
    const step = type === 'publisher' ? 'goals' : 'businessSpecialty';
    const isKept = await keep(type, null).then(
      () => true,
      (error: unknown) => console.log('Error setting temp data', error),
    );
    router.replaceParams({ orgType: null, accountType: null, ...(isKept && { step, slug }) });
  });
  const isFocused = useIsFocused();
  const isReady = type !== null && draft.isLoaded && isFocused;
  useEffect(() => {
    if (isReady) void begin();
  }, [isReady]);
  return type !== null;
}

/** Nothing to complete yet: such a link begins at the beginning. */
function useStartWithoutOrganisation(step: AddBusinessStep, { draft, slug }: NewBusiness) {
  const router = useRouter();
  const isFocused = useIsFocused();
  const isLost = needsOrganisation(step) && draft.isLoaded && !slug && isFocused;
  useEffect(() => {
    if (isLost) router.replaceParams({ step: 'start', slug: null, substep: null });
  }, [isLost, router]);
}

const styles = StyleSheet.create({ center: { flex: 1, alignItems: 'center', justifyContent: 'center' } });
