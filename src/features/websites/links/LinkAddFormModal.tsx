import { useState } from 'react';

import { useSubmitRequest } from '@/core/requests/useSubmitRequest';
import { t } from '@/core/texts/translations';
import { parseWebAddress } from '@/domain/links/websiteAddresses';
import { readCopiedText } from '@/platform/clipboard';
import { Field } from '@/ui/controls/Field';
import { CustomInput, type FormInputProps } from '@/ui/controls/Form';
import { Input } from '@/ui/controls/Input';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { FormModal } from '@/ui/dialogs/FormModal';

import type { WebsiteLink } from '../websiteSettings';
import { getFakeLink } from './fakeLinks';
import { getKnownLinkTitle } from './newLink';
import { extractLinkTitle } from './websiteLinkApi';

interface LinkAddFormModalProps {
  readonly websiteId: number;
  readonly minSortOrder: number;
  readonly onSave: (link: WebsiteLink) => Promise<void>;
  readonly onClose: () => void;
}

interface AddedLink {
  readonly url?: string | null;
}

/** Takes an address; the title comes from its page. */
export function LinkAddFormModal({ websiteId, minSortOrder, onSave, onClose }: LinkAddFormModalProps) {
  const [submitState, send] = useSubmitRequest();
  const [isDirty, setIsDirty] = useState(false);

  const submit = (values: AddedLink) => {
    const address = parseWebAddress(values.url ?? '');
    if (!address) return { url: true };
    const url = address.href;
    return send(async () => {
      const title = getKnownLinkTitle(address) ?? (await extractLinkTitle(url));
      await onSave(getFakeLink({ websiteId, title, url, sortOrder: minSortOrder - 1 }));
    });
  };

  return (
    <FormModal<AddedLink>
      isDirty={isDirty}
      onChange={() => setIsDirty(true)}
      onClose={onClose}
      onSubmit={submit}
      submitLabel={t('add')}
      submitState={submitState}
      title={t('addLink')}
    >
      <CustomInput name="url">{(inputProps) => <UrlInput {...inputProps} />}</CustomInput>
    </FormModal>
  );
}

function UrlInput({ error, onChange }: FormInputProps) {
  const [url, setUrl] = useState('');
  const change = (text: string) => {
    setUrl(text);
    onChange(text);
  };
  const paste = async () => {
    const text = await readCopiedText().catch(() => ''); // the system may not allow it
    if (text) change(text);
  };

  return (
    <>
      <Field label={t('url')}>
        <Input
          autoFocus
          error={error}
          name={null}
          onChange={change}
          placeholder={t('urlPlaceholder')}
          type="url"
          value={url}
        />
      </Field>
      <SimpleButton onPress={() => void paste()} style="outline">
        {t('useUrlFromClipboard')}
      </SimpleButton>
    </>
  );
}
