import { t } from '@/core/texts/translations';
import { useTrackPageView } from '@/navigation/useTrackPageView';
import { ARTICLE_TEXT, getHelpDocEmbedUrl, PRIVACY_ARTICLE_ID } from '@/ui/help/helpArticles';

import { BrowserModalContent } from './BrowserModalContent';

export function PrivacyPolicyScreen() {
  const title = t('privacyPolicy');
  useTrackPageView({ title, contentGroup: 'support', eventType: 'viewedPrivacy' }, []);
  return <BrowserModalContent title={title} url={getHelpDocEmbedUrl(PRIVACY_ARTICLE_ID, ARTICLE_TEXT)} />;
}
