import type { PricingOption } from '@/features/calls/pricingOption';
import type { SubmissionCategory } from '@/features/calls/submissionCategory';

import type { Db } from '../db';
import { createPictureId } from '../pictures/pictureIds';
import { type Member, members } from '../profile/members';
import { random } from '../random';
import { CALLS, type CallSeed } from './callSeeds';

const DAY = 86_400_000;

/** A call without what depends on its viewer. */
export type StoredCall = Omit<SubmissionCategory, 'owner' | 'saved' | 'publicCategoryCount'> & {
  readonly ownerId: number;
};

/** Every magazine's calls for work. */
export function calls(db: Db): StoredCall[] {
  return CALLS.flatMap((seed, index) => {
    const owner = db.get(members).bySlug(seed.magazine);
    return owner ? [createCall(db, seed, owner, 301 + index)] : [];
  });
}

function createCall({ startedAt }: Db, seed: CallSeed, { id: ownerId }: Member, id: number): StoredCall {
  const r = random('call', id);
  const opened = startedAt + (Math.min(0, seed.closesIn ?? 0) - r.whole(8, 70)) * DAY;
  const isPrint = seed.medium === 'print';
  return {
    id,
    ownerId,
    slug: seed.slug,
    title: seed.title,
    heroUuid: createPictureId('cover', ownerId, 1 + (id % 6)),
    heroHasSensitiveContent: false,
    medium: seed.medium,
    genres: seed.genres,
    themeType: seed.slug === 'open-call' ? 'open-theme' : 'themed',
    visibility: 'public',
    listingOnly: false,
    publishedDate: opened,
    openDate: opened,
    closeDate: seed.closesIn === null ? null : startedAt + seed.closesIn * DAY,
    archivedDate: null,
    expectedPublicationDate: seed.closesIn === null ? null : startedAt + (seed.closesIn + 45) * DAY,
    expectedDaysUntilPublished: seed.closesIn === null ? 30 : null,
    autoRejectDays: 30,
    exclusivityRequired: seed.exclusive ?? false,
    exclusivityReleaseDays: seed.exclusive ? 60 : null,
    minImages: isPrint ? 6 : 3,
    maxImages: isPrint ? 14 : 10,
    allowedExtensions: ['jpg', 'png'],
    imageColorProfile: 'sRGB',
    imageRequirements: [],
    videoRequirements: [],
    strictImageRequirements: false,
    receivedText: 'Thank you. We have it and will look at it together on Thursday.',
    acceptText: 'We would love to publish this.',
    rejectText: 'This one is not for us, and we are glad that we saw it.',
    cancelText: 'All right. Come back with another story.',
    sponsored: r.chance(0.15),
    copyrightOwnerOnly: false,
    lockOnAccept: true,
    wardrobeCreditsRequired: isPrint,
    pricingOptions: seed.prices.map((price, place) => createOption(id, ownerId, price, place, opened)),
  };
}

function createOption(
  callId: number,
  ownerId: number,
  price: number,
  place: number,
  dateCreated: number,
): PricingOption {
  const id = callId * 10 + place;
  const isPriority = place > 0;
  return {
    id,
    title: isPriority ? 'Priority' : 'Standard',
    description: isPriority ? 'An answer within three days.' : 'We answer everybody.',
    price: price.toFixed(2),
    proPrice: price > 20 ? (price * 0.8).toFixed(2) : null,
    ownerId,
    createdById: ownerId,
    dateCreated,
    dateDeleted: null,
    estimatedPageCount: null,
    decisionTimeframeHours: isPriority ? 72 : 720,
    pricingOptionTypeStr: isPriority ? 'priority' : 'standard',
    refundPolicyStr: 'refund_if_rejected',
    refundPolicyConfirmed: true,
    isCustomImageNum: false,
    minImages: 0,
    maxImages: 0,
    payForPlacement: null,
    minProfileLevel: null,
    features: [],
  };
}
