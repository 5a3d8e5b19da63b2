import { t } from '@/core/texts/translations';
import { useTrackPageView } from '@/navigation/useTrackPageView';
import { ARTICLE_TEXT, getHelpDocEmbedUrl, TERMS_ARTICLE_ID } from '@/ui/help/helpArticles';

import { BrowserModalContent } from './BrowserModalContent';

export function TermsScreen() {
  const title = t('termsOfService');
  useTrackPageView({ title, contentGroup: 'support', eventType: 'viewedTerms' }, []);
  return <BrowserModalContent title={title} url={getHelpDocEmbedUrl(TERMS_ARTICLE_ID, ARTICLE_TEXT)} />;
}
