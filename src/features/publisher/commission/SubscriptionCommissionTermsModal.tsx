import { ContentModal } from '@/ui/dialogs/ContentModal';
import { LightTheme } from '@/ui/theme/themes';

import { CommissionTermsHeading } from './CommissionTermsHeading';
import {
  type CommissionTermsProps,
  SubscriptionCommissionTermsContent,
} from './SubscriptionCommissionTermsContent';

/** The terms in a sheet. It closes with every answer. */
export function SubscriptionCommissionTermsModal({ slug, onAgree, onDone }: CommissionTermsProps) {
  return (
    <LightTheme>
      <ContentModal header={<CommissionTermsHeading />} onClose={onDone} topSnapPoint="90%">
        {(dismiss: () => void) => (
          <SubscriptionCommissionTermsContent
            onAgree={() => {
              onAgree();
              dismiss();
            }}
            onDone={dismiss}
            slug={slug}
          />
        )}
      </ContentModal>
    </LightTheme>
  );
}
