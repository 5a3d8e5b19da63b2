import type { Credit, Work } from '@/domain/works/work';

import { ana } from './members';

/** An approved credit of Ana, or of whom `creditedProfile` names. */
export function createCredit({
  creditedProfile,
  ...credit
}: Partial<Omit<Credit, 'creditedProfile'>> & {
  readonly creditedProfile?: Partial<Credit['creditedProfile']>;
} = {}): Credit {
  return {
    id: 1,
    status: 'approved',
    creditedProfile: { ...ana, ...creditedProfile },
    specialtyNames: ['Photographer'],
    copyrightHolder: false,
    canEditWork: true,
    showInPortfolio: true,
    coord: null,
    dateCreated: 1000,
    deletedDate: null,
    ...credit,
  };
}

/** A public work of Ana; its slug is made of its id. */
export function createWork({ id = 1, ...work }: Partial<Work> = {}): Work {
  return {
    id,
    slug: `w${id}`,
    uuid: `uuid-${id}`,
    type: 'image',
    extension: 'jpg',
    width: 1200,
    height: 1600,
    caption: null,
    wardrobeCreditsText: null,
    primaryCategory: null,
    tags: [],
    credits: [createCredit({ id: id * 10 })],
    editRights: [],
    uploaderProfileId: ana.id,
    isPrivate: false,
    hasSensitiveContent: false,
    muted: false,
    loveCount: 0,
    commentCount: 0,
    shareCount: 0,
    dateCreated: 1000,
    dateMadePublic: 1000,
    deletedDate: null,
    blockStatus: null,
    ...work,
  };
}
