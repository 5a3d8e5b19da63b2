import { useAccountOf } from '@/core/session/accountChanges';
import { t } from '@/core/texts/translations';
import { useFactUpdates } from '@/domain/profile/accountUpdates';
import { EditableSettingFormModal } from '@/ui/controls/EditableSettingFormModal';
import { UsernameInput } from '@/ui/controls/UsernameInput';

/** Changes the name by which a profile is found. */
export function UsernameModal({ slug, onClose }: { readonly slug: string; readonly onClose: () => void }) {
  const { updateUsername } = useFactUpdates(useAccountOf(slug));
  return (
    <EditableSettingFormModal
      description={t('usernameDescription')}
      inputComponent={UsernameInput}
      onClose={onClose}
      onSave={(newSlug) => updateUsername(String(newSlug))}
      required
      title={t('username')}
      value={slug}
    />
  );
}
