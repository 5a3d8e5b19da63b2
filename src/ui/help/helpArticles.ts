import { config } from '@/core/settings/config';

/** Names one page of the help center; a section may follow after "#". */
export type HelpArticleId = string;

export const TERMS_ARTICLE_ID = '8hlek6ewi3';
export const PRIVACY_ARTICLE_ID = '5yz8m3b8q5';
export const PRIVACY_SAFETY_ARTICLE_ID = '90q3gy5unq';
export const PROFILE_REJECTED_ARTICLE_ID = '462m039zei-my-portfolio-was-not-accepted-what-next';
export const BUSINESS_PROFILE_REJECTED_ARTICLE_ID = 'afpl7pqwrc';
export const BUSINESS_CONVERTED_ARTICLE_ID = 'bb8a6i09pf';
export const UPSELL_INFO_ARTICLE_ID = 'aip9u3nsdc-what-are-submission-upsells';
export const SUBMITTER_PROTECTION_ARTICLE_ID = 'g5e8fqz2xb-submitter-protection';
export const ADVERTISING_CONTRIBUTION_ARTICLE_ID = '23c9my0b2f-advertising-and-contribution-options';
export const SUBSCRIPTION_COMMISSION_TERMS_ARTICLE_ID = 'ns424x5xpc-subscription-commission-terms';
export const PRO_PLUS_UPGRADE_COMMISSION_ARTICLE_ID = 'fxk0eihrw6-pro-upgrade-commission-program';
export const PRICING_OPTION_RESOURCES_ARTICLE_ID = 'cxdehhbv3o-creating-call-for-work-options';
export const PRICING_OPTION_FEATURE_TYPE_GLOSSARY_ARTICLE_ID =
  'scbke6mnxx-call-for-work-option-included-services-glossary';
export const MESSAGING_LIMITS_ARTICLE_ID = 'vl6nvn6m6g-pelgra-messaging';
export const INFLUENTIAL_PUBLISHERS_ARTICLE_ID = 'rlxr548ki8-influential-publishers';
export const ONLY_ON_PELGRA_ARTICLE_ID = 'vv440nmjnd-only-on-pelgra';
export const BEST_IN_DESIGN_ARTICLE_ID = '14wzwsoyvp-best-in-design';
export const NOTABLE_ARTICLE_ID = 'e6037baifp-notable-profiles';
export const HOW_TO_ADD_CREDITS_ARTICLE_ID = 'jzdbs3f6zg-how-to-add-team-credits-to-a-photo';
export const SELF_PROMO_WEBSITE_ARTICLE_ID = 'p0kwmggmc8-why-are-certain-links-hidden-from-my-pelgra-profile';
export const PUB_FAST_PRO_RESPONSE_ARTICLE_ID = 'nxnw8ux6wk-48-hour-response-for-pro-members';
export const PUB_COURSE_INTRO_ARTICLE_ID = 'lm9i25uels-introduction';
export const PUB_CALL_FOR_WORK_ARTICLE_ID = '8mtdq7qpsu-iii-make-your-calls-for-work-stand-out';
export const PUB_CALL_FOR_WORK_TITLE_ARTICLE_ID =
  '8mtdq7qpsu-iii-make-your-calls-for-work-stand-out#keep_titles_short_and_simple';
export const PUB_CALL_FOR_WORK_COVER_IMAGE_ARTICLE_ID =
  '8mtdq7qpsu-iii-make-your-calls-for-work-stand-out#use_a_single_photo_cover_image_without_graphics';
export const PUB_CALL_FOR_WORK_BASIC_INFO_ARTICLE_ID = 'rmea0ktkq8-how-to-fill-out-basic-info-call-for-work';
export const PUB_CALL_FOR_WORK_GENRE_ARTICLE_ID = 'x1eqv3o6h4-how-to-add-a-genre-and-theme-call-for-work';
export const PUB_CALL_FOR_WORK_IMAGE_REQS_ARTICLE_ID =
  'vbksu5mfus-how-to-add-image-requirements-and-wardrobe-credits-call-for-work';
export const PUB_CALL_FOR_WORK_RIGHTS_ARTICLE_ID =
  'op910a7ndy-how-to-add-rights-and-exclusivity-call-for-work';
export const PUB_CALL_FOR_WORK_OPTIONS_ARTICLE_ID = 'jejdi1acy5-adding-submission-options';
export const PUB_CALL_FOR_WORK_GUIDELINES_ARTICLE_ID = 'er87htyhkv-how-to-add-guidelines';
export const ORG_LOGO_ARTICLE_ID = '17n80aicon-logo-best-practices';
export const ORG_COVER_IMAGE_ARTICLE_ID = '9upt3a9dyg-how-to-upload-a-cover-image';
export const COMMENT_ETIQUETTE_ARTICLE_ID = 'bcjss9nlu3-commenting-etiquette';
export const WEBSITE_ARTICLE_ID = 'f7xbkxbd03-what-is-a-portfolio-website';
export const BIO_LINK_ARTICLE_ID = 'a0k7phe32k-what-is-a-bio-link';
export const WEBSITE_AND_BIO_LINK_ARTICLE_ID = 'xow4v503zr-what-are-website-and-bio-link';
export const BLOCKING_ARTICLE_ID = 'dwr8vgoo7z-blocking';
export const SENSITIVE_CONTENT_ARTICLE_ID = 'p8ol74c1r5-what-is-sensitive-content';
export const GENRE_ARTICLE_ID = 'yayv6d78vd-what-are-genres';
export const VERIFY_CREDITS_ID = 'cs8vo7zihr-credit-verification';
export const MODELING_DIGITALS_ARTICLE_ID = 'obqi42vlye';
export const MODELING_WALK_VIDEO_ARTICLE_ID = 'nzdexfyhji';
export const INTRO_VIDEO_ARTICLE_ID = '14l3tvh3yc';
export const JOBS_APPLICANT_FAQ_ARTICLE_ID = 'hvsfoiyoiy';
export const JOBS_CLIENT_FAQ_ARTICLE_ID = '6kavgpszoq';
export const JOBS_RESTRICTED_JOB_POST_ARTICLE_ID = 'focbbvc9ra';
export const JOBS_UNDER_REVIEW_JOB_POST_ARTICLE_ID = '14czjg8xms';
export const JOBS_REJECTED_JOB_POST_ARTICLE_ID = 'xswpesell8';
export const JOBS_WRITING_DESCRIPTION_ARTICLE_ID = 'vzj8wkbvba';
export const JOBS_REJECTED_JOB_CONTRACT_ARTICLE_ID = 'ubo4ciprnk';
export const JOBS_CLIENT_FILTERED_APPLICATIONS_ARTICLE_ID = 'tevuer5z4j';
export const JOBS_WHAT_TO_DO_NEXT_ARTICLE_ID = '5wulw4dlwn';

/** The sections of the article on the options of a call. */
export const PricingOptionResourcesArticleSections = {
  reviewSpeed: 'review-speed',
  refundPolicy: 'refund-policy',
  proDiscounts: 'adding-pro-discounts',
  numberOfImages: 'number-of-images',
  advertisingOption: 'advertising-option-type',
  contributionOption: 'contribution-option-type',
  autoDetectOption: 'auto-detect-option-type',
} as const;

/** The section of an article that begins below its title, for screens that have the title themselves. */
export const ARTICLE_TEXT = 'text';

const HELP_CENTER_URL = 'https://help.pelgra.com';

export const HELP_DOCS_ARTICLE_EMBED_BASE_URL = config.appUrl;

/** The public page of an article, for links that leave the app; without one, the help center's first page. */
export function getHelpCenterUrl(articleId?: HelpArticleId): string {
  return `${HELP_CENTER_URL}/${articleId ? `article/${articleId}` : ''}`;
}

/** The page of an article as the app itself shows it. */
export function getHelpDocEmbedUrl(articleId: HelpArticleId, articleSection?: string | null): string {
  const anchor = articleSection ? `#${articleSection}` : '';
  return `${HELP_DOCS_ARTICLE_EMBED_BASE_URL}/article/${articleId}${anchor}`;
}
