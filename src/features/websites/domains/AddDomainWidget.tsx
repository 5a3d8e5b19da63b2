import { useState } from 'react';

import { t } from '@/core/texts/translations';
import { getDomainName } from '@/domain/links/websiteAddresses';
import { ContentModal } from '@/ui/dialogs/ContentModal';

import { DomainConfirmStep, DomainSubmittedStep } from './domainAnswerSteps';
import { DomainFormStep } from './DomainFormStep';
import { DomainOverview } from './DomainOverview';
import { DomainSearch } from './DomainSearch';
import { type DomainOwner, useDomainRequest } from './useDomainRequest';

export type DomainStep = 'adding' | 'editing' | 'external' | 'confirm' | 'submitted';

interface AddDomainWidgetProps extends DomainOwner {
  readonly onClose: () => void;
}

/** The website's domain, and the ways to another one. */
export function AddDomainWidget({ onClose, ...owner }: AddDomainWidgetProps) {
  const { session, isViewerAdmin, domainName, domainNameStatus } = owner;
  const { isBusy, requestDomain } = useDomainRequest(owner);
  const [step, setStep] = useState<DomainStep | null>(null);
  const [selectedDomain, setSelectedDomain] = useState<string | null>(null);
  const [typedDomain, setTypedDomain] = useState<string | null>(null);
  const shownDomain = typedDomain ?? domainName;
  const leaveStep = () => setStep(null);

  const register = async (domain: string) => {
    if (await requestDomain(domain, 'registration')) setStep('submitted');
  };
  const sendTypedDomain = async (provider?: string) => {
    const type = step === 'external' ? 'already-owned' : 'change';
    if (shownDomain === null) return;
    const domain = getDomainName(shownDomain) ?? '';
    // Only a change may leave the field empty: it takes the domain away.
    if (type === 'already-owned' && !domain) return;
    // Who didn't wait for the answer may be elsewhere by now.
    if (await requestDomain(domain, type, provider)) setStep((now) => (now === step ? null : now));
  };

  return (
    <>
      <DomainOverview
        domainName={domainName}
        isActive={domainNameStatus === 'active'}
        isViewerAdmin={isViewerAdmin}
        onClose={onClose}
        onOpenStep={setStep}
      />
      {step ? (
        <ContentModal
          accessibilityLabel={t('domain')}
          handleScroll={step !== 'adding'}
          onClose={leaveStep}
          topSnapPoint={step === 'adding' ? '90%' : '70%'}
        >
          {step === 'adding' ? (
            <DomainSearch
              initialSearch={session.profile.fullName}
              onSelect={(domain) => {
                setSelectedDomain(domain);
                setStep('confirm');
              }}
              profile={session.profile}
            />
          ) : null}
          {step === 'confirm' && selectedDomain ? (
            <DomainConfirmStep
              domain={selectedDomain}
              isBusy={isBusy}
              onCancel={leaveStep}
              onConfirm={() => void register(selectedDomain)}
            />
          ) : null}
          {step === 'editing' || step === 'external' ? (
            <DomainFormStep
              domain={shownDomain ?? ''}
              isBusy={isBusy}
              isOwned={step === 'external'}
              isViewerAdmin={isViewerAdmin}
              onCancel={leaveStep}
              onChange={(text) => setTypedDomain(text.replace(/^www\./, ''))}
              onSubmit={(provider) => void sendTypedDomain(provider)}
            />
          ) : null}
          {step === 'submitted' ? <DomainSubmittedStep onClose={leaveStep} /> : null}
        </ContentModal>
      ) : null}
    </>
  );
}
