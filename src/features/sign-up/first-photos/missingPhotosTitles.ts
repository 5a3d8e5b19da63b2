import { t } from '@/core/texts/translations';
import type { OrganizationAccountType } from '@/core/vocabulary/enums';
import { isPhotographyBusiness } from '@/domain/specialties/specialties';

interface ProfileKind {
  readonly accountType: OrganizationAccountType | 'creative';
  readonly specialtyName: string;
}

/** What a profile without photos is asked for. */
export function getMissingPhotosTitles({ accountType, specialtyName }: ProfileKind) {
  if (accountType === 'creative' || isPhotographyBusiness(accountType, specialtyName)) {
    return { title: t('addYourBestPortfolioPhotos'), subtitle: t('hiResRecommended') };
  }
  return { title: t('addAFewPhotosToYourProfile'), subtitle: getSuggestions(accountType) };
}

function getSuggestions(accountType: ProfileKind['accountType']): string {
  if (accountType === 'agency') return t('photoSuggestionsForAgencies');
  return t(accountType === 'publisher' ? 'photoSuggestionsForPublishers' : 'photoSuggestionsForBusinesses');
}
