import { getViewerProfile, type LoggedInSession } from '@/core/session/session';
import { useSession } from '@/core/session/SessionProvider';
import { useProfileAccountFetcher } from '@/domain/profile/useProfileAccountFetcher';
import { useSilenceInAppNotifications } from '@/member/news/NotificationProvider';
import { useRefocused } from '@/navigation/focus';
import { readText } from '@/navigation/readParams';
import type { RouteName } from '@/navigation/routeNames';
import { useRouter } from '@/navigation/router';
import { useRoute, useRouteParams } from '@/navigation/useRouteParams';
import { StepLoading } from '@/ui/steps/StepLoading';

import { BioLinkStepContent } from './BioLinkStepContent';
import { ButtonStepContent } from './ButtonStepContent';
import { getNextStep, parseStep } from './proSetupSteps';
import { useFinishProSetup } from './useFinishProSetup';
import { WebsiteStepContent } from './WebsiteStepContent';
import { WelcomeStepContent } from './WelcomeStepContent';

/** Loads the profile that is set up, shows the current step and leads on to the next. */
export function ProSetupContent() {
  const session = useSession();
  const router = useRouter();
  const route = useRoute();
  const params = useRouteParams();
  const step = parseStep(params.step) ?? 'welcome';
  const slug = readText(params.slug) ?? getViewerProfile(session)?.slug;
  const { account, error, refresh } = useProfileAccountFetcher(session, slug, {
    revalidate: true,
    useViewer: step !== 'welcome',
  });
  const finish = useFinishProSetup(refresh);
  useRefocused(() => void refresh());
  useSilenceInAppNotifications();

  /** The profile may have another slug by now. */
  const goOn = (newSlug?: string) => {
    void refresh();
    const next = { ...params, ...(params.slug && newSlug && { slug: newSlug }), step: getNextStep(step) };
    router.navigate({ routeName: route.name as RouteName, params: next });
  };

  const renderStep = (profileSession: LoggedInSession) => {
    const { profile } = profileSession;
    const stepProps = { profileSession, canGoBack: false };
    const pageProps = {
      ...stepProps,
      modal: readText(params.websiteModal),
      setModal: (websiteModal: string | null) => router.replaceParams({ ...params, websiteModal }),
    };
    const complete = (newSlug?: string) => finish({ ...profile, slug: newSlug ?? profile.slug });

    if (step === 'button') return <ButtonStepContent {...stepProps} onContinue={() => goOn()} />;
    if (step === 'website') {
      return <WebsiteStepContent {...pageProps} onContinue={() => goOn()} refreshSession={refresh} />;
    }
    if (step === 'bioLink') return <BioLinkStepContent {...pageProps} onContinue={() => void complete()} />;
    return (
      <WelcomeStepContent
        {...stepProps}
        onComplete={(newSlug) => void complete(newSlug)}
        onContinueSetup={goOn}
      />
    );
  };

  return account ? renderStep(account) : <StepLoading error={error} refresh={refresh} sendErrorReport />;
}
