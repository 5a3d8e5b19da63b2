import { useApiClient } from '@/core/AppContext';
import { useSubmitRequest } from '@/core/requests/useSubmitRequest';
import type { LoggedInSession } from '@/core/session/session';
import { t } from '@/core/texts/translations';
import { updateWebsiteTemplateSettings } from '@/domain/websites/websiteApi';
import { Field } from '@/ui/controls/Field';
import { RadioSelect } from '@/ui/controls/RadioSelect';
import { FormModal } from '@/ui/dialogs/FormModal';

import type { WebsiteSettingsRecord } from './websiteSettings';

interface WebsiteBrandingModalProps {
  /** The account whose website it is. */
  readonly session: LoggedInSession;
  readonly settings: WebsiteSettingsRecord;
  readonly refresh: () => Promise<unknown> | void;
  readonly onClose: () => void;
}

interface BrandingValues {
  readonly showPelgraBranding?: boolean | string;
  readonly bookingLabel?: string | null;
}

/** Whose name a website carries, and what its button says. */
export function WebsiteBrandingModal({ session, settings, refresh, onClose }: WebsiteBrandingModalProps) {
  const apiClient = useApiClient();
  const [submitState, send] = useSubmitRequest();

  const save = (_values: BrandingValues, { showPelgraBranding, bookingLabel }: BrandingValues) =>
    send(async () => {
      const changes = {
        ...(showPelgraBranding !== undefined && {
          showPelgraBranding: String(showPelgraBranding) !== 'false',
        }),
        ...(bookingLabel !== undefined && { bookingLabel }),
      };
      await updateWebsiteTemplateSettings(apiClient, { slug: session.profile.slug, changes });
      await refresh();
    });

  return (
    <FormModal<BrandingValues>
      defaultValues={{
        showPelgraBranding: settings.showPelgraBranding,
        bookingLabel: settings.bookingLabel || null,
      }}
      onClose={onClose}
      onSubmit={save}
      submitLabel={t('save')}
      submitState={submitState}
      title={t('websiteBranding')}
    >
      <Field label={t('pelgraBranding')}>
        <RadioSelect
          name="showPelgraBranding"
          options={[
            { value: true, label: t('showPelgraBranding') },
            { value: false, label: t('hidePelgraBranding') },
          ]}
        />
      </Field>
      <Field label={t('websiteButtonLabel')}>
        <RadioSelect
          name="bookingLabel"
          options={[
            { value: null, label: t('bookMe') },
            { value: 'hireMe', label: t('hireMe') },
            { value: 'contactMe', label: t('contactMe') },
            { value: 'sayHi', label: t('sayHiButtonLabel') },
          ]}
        />
      </Field>
    </FormModal>
  );
}
