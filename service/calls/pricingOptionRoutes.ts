import type { PricingOption, PricingOptionFeature } from '@/domain/calls/pricingOption';

import { record, records, Refusal } from '../server/answers';
import type { Call } from '../server/call';
import type { Routes } from '../server/router';
import { isStaff } from '../session/speaker';
import { isSettled, submissions } from '../submissions/submissions';
import { getManagedCall, getManagedMagazine } from './callRights';
import { calls, type StoredCall } from './calls';
import { featureTypes, retiredOptions } from './pricingOptions';

/** The ways to submit to a call, and what they include. */
export const pricingOptionRoutes: Routes = {
  'POST /v2/submission-categories/:id/pricing-options/add': (call) => {
    const owner = getManagedCall(call, call.param('id'));
    const option = readOption(call, owner, getNextId(call));
    setOptions(call, owner, [...(owner.pricingOptions ?? []), option]);
    return record('categoryPricingOption', link(owner, option));
  },
  'POST /v2/submission-categories/:id/pricing-options/:option/update': (call) => {
    const owner = getManagedCall(call, call.param('id'));
    const old = getOption(call, owner);
    const chosen = call.db.get(submissions).all.filter(({ pricingOptionId }) => pricingOptionId === old.id);
    const isUsed = chosen.some(isSettled);
    const option = readOption(call, owner, isUsed ? getNextId(call) : old.id);
    if (isUsed) retire(call, owner, old);
    for (const one of chosen.filter((submission) => !isSettled(submission)))
      Object.assign(one, { pricingOptionId: option.id, isProOption: option.proPrice !== null });
    setOptions(
      call,
      owner,
      (owner.pricingOptions ?? []).map((one) => (one.id === old.id ? option : one)),
    );
    return record('categoryPricingOption', link(owner, option));
  },
  'POST /v2/submission-categories/:id/pricing-options/:option/check-retired': (call) => {
    getOption(call, getManagedCall(call, call.param('id')));
    return record('optionRetiredResponse', { willBeRetired: false });
  },
  'DELETE /v2/submission-categories/:id/pricing-options/:option': (call) => {
    const owner = getManagedCall(call, call.param('id'));
    const option = getOption(call, owner);
    const others = (owner.pricingOptions ?? []).filter(({ id }) => id !== option.id);
    const mayBecomeListing = owner.listingOnly || isStaff(call.viewer); // a listing first has none
    if (others.length === 0 && owner.publishedDate !== null && !mayBecomeListing)
      throw new Refusal('userError', 'A call that is out needs an option.');
    setOptions(call, owner, others);
    retire(call, owner, option);
  },
  'POST /v2/pricing-options/copy-to-category': (call) => {
    const from = getManagedCall(call, call.body.srcCatId);
    const to = getManagedCall(call, call.body.dstCatId);
    const firstId = getNextId(call);
    const copies = (from.pricingOptions ?? []).map((option, index) => ({
      ...option,
      id: firstId + index,
      ownerId: to.ownerId,
      dateCreated: Date.now(),
    }));
    setOptions(call, to, [...(to.pricingOptions ?? []), ...copies]);
    return records(
      'categoryPricingOption',
      copies.map((option) => link(to, option)),
    );
  },

  'GET /v2/pricing-options/feature-types': (call) => {
    const approved = call.db.get(featureTypes).filter((type) => type.approved);
    return records('pricingOptionFeatureType', approved);
  },
  'POST /v2/pricing-options/feature-types/add': (call) => {
    getManagedMagazine(call, call.body.orgId);
    const sent = (call.body.featureType ?? {}) as Record<string, unknown>;
    const title = typeof sent.title === 'string' ? sent.title.trim() : '';
    if (!title) throw new Refusal('userError', 'A feature needs a name.');
    const known = call.db.get(featureTypes);
    const added = {
      id: known.length + 1,
      title,
      priority: false,
      approved: false,
      description: null,
      medium: 'all',
    };
    known.push(added);
    return record('pricingOptionFeatureType', added);
  },
};

const link = ({ id: categoryId }: StoredCall, pricingOption: PricingOption) => ({
  categoryId,
  pricingOptionId: pricingOption.id,
  dateDeleted: null,
  pricingOption,
});

function retire({ db }: Call, owner: StoredCall, option: PricingOption) {
  const retired = db.get(retiredOptions);
  const { pricingOption: _option, ...use } = link(owner, option);
  retired.set(owner.id, [
    ...(retired.get(owner.id) ?? []),
    { ...option, categoryPricingOptions: [{ ...use, dateDeleted: Date.now() }] },
  ]);
}

const setOptions = ({ db }: Call, { id }: StoredCall, pricingOptions: readonly PricingOption[]) =>
  db.get(calls).change(id, { pricingOptions });

function getOption(call: Call, { pricingOptions = [] }: StoredCall): PricingOption {
  const option = pricingOptions.find(({ id }) => id === Number(call.param('option')));
  if (!option) throw new Refusal('notFound', 'Pricing option not found');
  return option;
}

function getNextId({ db }: Call): number {
  const offered = db.get(calls).all.flatMap(({ pricingOptions = [] }) => pricingOptions);
  const retired = [...db.get(retiredOptions).values()].flat();
  return [...offered, ...retired].reduce((last, { id }) => Math.max(last, id), 0) + 1;
}

/** The sent option, with its features and its reduced price as the service keeps them. */
function readOption(call: Call, owner: StoredCall, id: number): PricingOption {
  const sent = call.body.pricingOption as PricingOption | undefined;
  const price = Number(sent?.price);
  if (!sent?.title || !(price >= 0)) throw new Refusal('userError', 'An option needs a title and a price.');
  const discount = Number(call.body.proDiscount ?? 0);
  const isFreeTwice = price === 0 && Number(sent.proPrice ?? NaN) === 0; // what is free has no discount, and may say so
  return {
    ...sent,
    ...(!sent.isCustomImageNum && { minImages: owner.minImages, maxImages: owner.maxImages }),
    id,
    price: price.toFixed(2),
    proPrice: discount > 0 ? (price * (1 - Math.min(1, discount))).toFixed(2) : isFreeTwice ? '0.00' : null,
    ownerId: owner.ownerId,
    createdById: sent.createdById || call.member.id,
    features: readFeatures(call, id),
    categoryPricingOptions: [],
  };
}

function readFeatures({ db, body }: Call, pricingOptionId: number): PricingOptionFeature[] {
  const sent = Array.isArray(body.features) ? (body.features as Record<string, unknown>[]) : [];
  return sent.flatMap(({ featureTypeId, priorityTimeframeHours }, index) => {
    const featureType = db.get(featureTypes).find(({ id }) => id === featureTypeId);
    if (!featureType) return [];
    const hours = Number(priorityTimeframeHours) || null;
    return { id: pricingOptionId * 100 + index, pricingOptionId, featureType, priorityTimeframeHours: hours };
  });
}
