import { useApiClient } from '@/core/AppContext';
import { t } from '@/core/texts/translations';
import { updateProfileSlug } from '@/features/profile/profileEditApi';
import { EditableSettingFormModal } from '@/ui/controls/EditableSettingFormModal';
import { UsernameInput } from '@/ui/controls/UsernameInput';

interface UsernameModalProps {
  readonly slug: string;
  readonly onClose: () => void;
}

/** Changes the name by which a profile is found. */
export function UsernameModal({ slug, onClose }: UsernameModalProps) {
  const apiClient = useApiClient();
  return (
    <EditableSettingFormModal
      description={t('usernameDescription')}
      inputComponent={UsernameInput}
      onClose={onClose}
      onSave={async (newSlug) => {
        await updateProfileSlug(apiClient, { slug, newSlug: String(newSlug) });
        return true;
      }}
      required
      title={t('username')}
      value={slug}
    />
  );
}
