import { t } from '@/core/texts/translations';

import { DupeListNotice } from './DupeListNotice';

export function ProfileDupeListNoDupes({ onComplete }: { readonly onComplete: () => void }) {
  return (
    <DupeListNotice
      onContinue={onComplete}
      subtitle={t('dupeListNoDupesDescription')}
      title={t('dupeListNoDupesTitle')}
    />
  );
}
