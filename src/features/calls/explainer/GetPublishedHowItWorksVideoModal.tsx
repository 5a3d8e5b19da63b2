import { t } from '@/core/texts/translations';
import { PlaceholderSheet } from '@/ui/navigation/PlaceholderSheet';

/** The film that explains how to submit works. */
export function GetPublishedHowItWorksVideoModal({ onClose }: { readonly onClose: () => void }) {
  return (
    <PlaceholderSheet
      onClose={onClose}
      promise="Choose a call, upload your photos with their credits, and get an answer: a short film will show you how."
      title={t('howToGetPublished')}
    />
  );
}
