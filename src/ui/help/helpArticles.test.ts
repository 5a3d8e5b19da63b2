import { config } from '@/core/settings/config';

import {
  getHelpCenterUrl,
  getHelpDocEmbedUrl,
  PRICING_OPTION_RESOURCES_ARTICLE_ID,
  PricingOptionResourcesArticleSections,
  PUB_CALL_FOR_WORK_TITLE_ARTICLE_ID,
} from './helpArticles';

test.each([
  [getHelpCenterUrl(), /^https:\/\/[^/]+\/$/],
  [getHelpCenterUrl('dwr8vgoo7z-blocking'), /^https:\/\/[^/]+\/article\/dwr8vgoo7z-blocking$/],
])('the help center has %s', (url, form) => {
  expect(url).toMatch(form);
});

test('an embedded article may start at a section', () => {
  const { refundPolicy } = PricingOptionResourcesArticleSections;
  expect(getHelpDocEmbedUrl(PRICING_OPTION_RESOURCES_ARTICLE_ID, refundPolicy)).toBe(
    `${config.appUrl}/article/cxdehhbv3o-creating-call-for-work-options#refund-policy`,
  );
  expect(getHelpDocEmbedUrl(PUB_CALL_FOR_WORK_TITLE_ARTICLE_ID, '')).toMatch(
    /[^#]#keep_titles_short_and_simple$/,
  );
});
