import type { HelpArticleId } from '@/ui/help/helpArticles';

import { FormSectionTitle } from '../Field';

interface SettingsSectionTitleProps {
  readonly children: string;
  readonly helpArticleId?: HelpArticleId;
}

/** The title of a section of the settings. */
export const SettingsSectionTitle = (props: SettingsSectionTitleProps) => (
  <FormSectionTitle {...props} size={24} />
);
