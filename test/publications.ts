import type { Publication } from '@/features/publications/publication';

import { vela } from './orgs';

/** An issue that is out. */
export const tides: Publication = {
  id: 4,
  slug: 'tides',
  owner: vela,
  submissionCategoryId: 9,
  title: 'Tides',
  publicationType: 'print',
  contentCategorySlug: 'fashion',
  description: 'Salt',
  releaseDate: new Date(2026, 2, 1, 15).getTime(),
  publicationUrl: 'https://vela.example/buy',
  viewUrl: null,
  status: 'published',
  cover: null,
  stockList: null,
};
