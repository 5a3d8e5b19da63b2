import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { getChanges } from '@/core/requests/getChanges';
import { useSubmitRequest } from '@/core/requests/useSubmitRequest';
import { t } from '@/core/texts/translations';
import { normalizeWebsite, parseWebAddress } from '@/domain/links/websiteAddresses';
import { Field } from '@/ui/controls/Field';
import { IconButton } from '@/ui/controls/IconButton';
import { Input } from '@/ui/controls/Input';
import { showConfirmDialog } from '@/ui/dialogs/alertDialogs';
import { FormModal } from '@/ui/dialogs/FormModal';
import { TrashOutlineIcon } from '@/ui/icons/TrashOutlineIcon';
import { useTheme } from '@/ui/theme/themes';

import type { WebsiteLink } from '../websiteSettings';

interface LinkEditFormModalProps {
  readonly link: WebsiteLink;
  readonly onSave: (changes: Pick<WebsiteLink, 'id'> & Partial<WebsiteLink>) => Promise<void>;
  readonly onDelete: (link: WebsiteLink) => Promise<void>;
  readonly onClose: () => void;
}

type LinkValues = Partial<Pick<WebsiteLink, 'title' | 'url' | 'description' | 'emoji'>>;

export function LinkEditFormModal({ link, onSave, onDelete, onClose }: LinkEditFormModalProps) {
  const { colors, theme } = useTheme();
  const [submitState, send] = useSubmitRequest();
  const [isDirty, setIsDirty] = useState(false);
  const [start] = useState(link);
  const { id, title, url, description, emoji } = start;

  const submit = (values: LinkValues) => {
    const newTitle = trim(values.title);
    const newUrl = trim(values.url);
    const isWebAddress = parseWebAddress(newUrl ?? '') !== null;
    if (!newTitle || !newUrl || !isWebAddress) return { title: !newTitle, url: !isWebAddress };

    const edited = {
      title: newTitle,
      url: normalizeWebsite(newUrl),
      description: trim(values.description),
      emoji: trim(values.emoji),
    };
    return send(() => onSave({ id, ...getChanges(start, edited) }));
  };

  const askToDelete = async () => {
    const isSure = await showConfirmDialog({
      title: t('deleteLinkQ'),
      confirmLabel: t('deleteLink'),
      confirmColor: colors.destructiveFg,
      theme,
    });
    if (isSure && !(await send(() => onDelete(link)))) onClose();
  };

  return (
    <FormModal<LinkValues>
      defaultValues={{ title, url, description, emoji }}
      isDirty={isDirty}
      onChange={() => setIsDirty(true)}
      onClose={onClose}
      onSubmit={submit}
      submitLabel={t('save')}
      submitState={submitState}
      title={t('editLink')}
    >
      <Field label={t('title')}>
        <Input name="title" placeholder={t('enterTitle')} />
      </Field>
      <Field label={t('url')}>
        <Input name="url" placeholder={t('urlPlaceholder')} type="url" />
      </Field>
      <Field label={t('description')}>
        <Input name="description" placeholder={t('enterDescription')} />
      </Field>
      <Field label={t('emojiIcon')}>
        <Input name="emoji" placeholder={t('emojiPlaceholder')} />
      </Field>
      <View style={styles.delete}>
        <IconButton
          box={44}
          color={colors.fg}
          disabled={submitState.loading}
          icon={TrashOutlineIcon}
          label={t('deleteLink')}
          onPress={() => void askToDelete()}
          size={20}
        />
      </View>
    </FormModal>
  );
}

const trim = (text: string | null | undefined) => text?.trim() || null;

const styles = StyleSheet.create({ delete: { position: 'absolute', top: 0, right: 5 } });
