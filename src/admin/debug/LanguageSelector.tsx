import { useState } from 'react';

import { availableLocales, currentLocale, t } from '@/core/texts/translations';
import { FilterPill } from '@/ui/controls/FilterPill';
import { ContentModal } from '@/ui/dialogs/ContentModal';
import { DarkTheme } from '@/ui/theme/themes';

import { LanguageSelectorContent } from './LanguageSelectorContent';

const names: Readonly<Record<string, string>> = availableLocales;

/** Tells the language in use, and leads to the others. */
export function LanguageSelector() {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <FilterPill onOpen={() => setIsOpen(true)}>
        {`${t('language')}: ${names[currentLocale] ?? currentLocale}`}
      </FilterPill>
      {isOpen ? (
        <DarkTheme>
          <ContentModal onClose={() => setIsOpen(false)} topSnapPoint="50%">
            <LanguageSelectorContent />
          </ContentModal>
        </DarkTheme>
      ) : null}
    </>
  );
}
