import { t } from '@/core/texts/translations';
import { getRegionCode } from '@/domain/places/citySearch';
import { askPermission, getPermission, readAll } from '@/platform/contacts';
import { showAlertDialog } from '@/ui/dialogs/alertDialogs';

import { cleanContacts, type DeviceContact } from './cleanContacts';

/** The member keeps their contacts to themselves. */
export class ContactsRefusedError extends Error {
  override readonly name = 'ContactsRefusedError';

  constructor() {
    super('no contacts received');
  }
}

/** Only with a prompt the member is asked whether the app may read them. */
export async function fetchContacts({
  showPrompt,
}: {
  readonly showPrompt: boolean;
}): Promise<DeviceContact[]> {
  const permission = await (showPrompt ? askPermission() : getPermission());
  if (permission === 'granted') return cleanContacts(await readAll(), getRegionCode());
  if (showPrompt) {
    void showAlertDialog({
      title: t('weNeedPermission'),
      message: t('missingContactsPermission'),
      buttonLabel: t('ok'),
    });
  }
  throw new ContactsRefusedError();
}
