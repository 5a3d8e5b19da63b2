import { approvedPricingOptionFeatureTypes as featureTypes } from '@/core/vocabulary/enums';
import { dollarsToCents } from '@/domain/money/money';

import type { PricingOption, PricingOptionFeature } from './pricingOption';
import type { SubmissionCategory } from './submissionCategory';

export const TWO_WEEKS_IN_HOURS = 14 * 24;

/** A call's ways to submit, cheapest first, with all that shorter records leave out. */
export function getFixedPricingOptions(call: SubmissionCategory): PricingOption[] {
  const options = (call.pricingOptions ?? []).filter(isFullPricingOption);
  return sortPricingOptions(options.map((option) => completePricingOption(option, call)));
}

function completePricingOption(option: PricingOption, call: SubmissionCategory): PricingOption {
  const given: Partial<PricingOption> = option;
  const { minImages = call.minImages, maxImages = call.maxImages, payForPlacement = null } = given;
  return {
    ...option,
    minImages,
    maxImages,
    isCustomImageNum:
      given.isCustomImageNum ?? (minImages !== call.minImages || maxImages !== call.maxImages),
    payForPlacement,
    createdById: option.createdById || call.owner.id,
    ownerId: option.ownerId || call.owner.id,
    dateCreated: option.dateCreated || Date.now(),
    dateDeleted: option.dateDeleted || null,
    features: option.features || [],
    description: option.description || '',
    decisionTimeframeHours: option.decisionTimeframeHours || getDecisionHours(call),
    refundPolicyStr: option.refundPolicyStr || 'not_refundable',
    pricingOptionTypeStr: option.pricingOptionTypeStr || 'standard',
  };
}

/** Only a call's own record promises when it decides. */
function getDecisionHours(call: SubmissionCategory): number {
  const isWhole = ['summary', 'dateCreated', 'creator', 'ownerId'].every((key) => Object.hasOwn(call, key));
  return (isWhole && call.autoRejectDays * 24) || TWO_WEEKS_IN_HOURS;
}

export function isFullPricingOption(option: object): boolean {
  return ['ownerId', 'refundPolicyConfirmed', 'features'].every((key) => Object.hasOwn(option, key));
}

/** Orders the list itself, by price; of the same price, what everybody may choose comes first. */
export function sortPricingOptions(options: PricingOption[]): PricingOption[] {
  const isForPros = ({ minProfileLevel }: PricingOption) => Number(minProfileLevel === 'pro');
  return options.sort((a, b) =>
    a.price === b.price ? isForPros(a) - isForPros(b) || a.id - b.id : Number(a.price) - Number(b.price),
  );
}

/** Shows a magazine's reader something of the submitter: what people pay for when they advertise. */
const PLACEMENTS: readonly string[] = [
  featureTypes.Interview,
  featureTypes.FrontCover,
  featureTypes.BackCover,
  featureTypes.CoverTearsheet,
  featureTypes.SocialPost,
  featureTypes.SocialStory,
];

/** Whether an option sells a place in the magazine. Between the two prices, what it includes decides. */
export function isPricingOptionPayForPlacement(
  option: Pick<PricingOption, 'price' | 'features' | 'pricingOptionTypeStr'>,
): boolean {
  const price = Number(option.price);
  if (price <= 19.99) return false;
  if (price >= 25) return true;

  const features = option.features ?? [];
  const others = features.filter(({ featureType }) => featureType.priority === false);
  const priorityCount = features.filter(({ featureType }) => featureType.priority === true).length;
  const isPriority = option.pricingOptionTypeStr === 'priority';
  if (isPriority && others.length === 0) return false;

  const unit = 1 / features.length;
  const score = others.reduce((sum, feature) => sum + unit * getPlacementWeight(feature), 0);
  return score > unit * 0.25 * priorityCount + (isPriority ? unit * 0.35 : 0);
}

function getPlacementWeight({ featureType }: PricingOptionFeature): number {
  if (PLACEMENTS.includes(featureType.title)) return 0.35;
  return featureType.approved ? -0.25 : 0;
}

const isAdvertising = (option: PricingOption) =>
  option.payForPlacement === null ? isPricingOptionPayForPlacement(option) : option.payForPlacement;

export function getAdvertisingOptions(options: readonly PricingOption[]): PricingOption[] {
  return options.filter(isAdvertising);
}

export function getContributionOptions(options: readonly PricingOption[]): PricingOption[] {
  return options.filter((option) => !isAdvertising(option));
}

/** Whether a call no longer offers an option that others may still have. */
export function isPricingOptionRetiredFromCategory(
  { id, categoryPricingOptions = [] }: Pick<PricingOption, 'id' | 'categoryPricingOptions'>,
  categoryId: number,
): boolean {
  return categoryPricingOptions.some(
    (use) => use.categoryId === categoryId && use.pricingOptionId === id && Boolean(use.dateDeleted),
  );
}

export function getActiveAndRetiredPricingOptions(
  options: readonly PricingOption[],
  categoryId: number,
): [active: PricingOption[], retired: PricingOption[]] {
  const isRetired = (option: PricingOption) => isPricingOptionRetiredFromCategory(option, categoryId);
  return [options.filter((option) => !isRetired(option)), options.filter(isRetired)];
}

/** The options with a stored one in the place of that with the given id, or at the end. */
export function putPricingOption(
  options: readonly PricingOption[],
  stored: PricingOption,
  id: number,
): readonly PricingOption[] {
  const isKnown = options.some((option) => option.id === id);
  return isKnown ? options.map((option) => (option.id === id ? stored : option)) : [...options, stored];
}

/**
 * What a call offers by now in place of an option that it offered once: where some have submitted with it, a change makes
 * another option, as old as the first. Nothing when it was removed.
 */
export function findReplacingOption(
  { dateCreated }: Pick<PricingOption, 'dateCreated'>,
  stored: readonly PricingOption[],
  known: readonly PricingOption[],
): PricingOption | undefined {
  return stored.find(
    (option) => option.dateCreated === dateCreated && !known.some(({ id }) => id === option.id),
  );
}

export function getPricingOptionFeature(
  { features = [] }: Pick<PricingOption, 'features'>,
  title: string,
): PricingOptionFeature | undefined {
  return features.find(({ featureType }) => featureType.title === title);
}

/** The reduced price that applies in place of the price, for every member. */
export function getProPriceCentsForSession(
  _session: unknown,
  { proPrice }: Pick<PricingOption, 'proPrice'>,
): number | null {
  return proPrice === null || proPrice === undefined ? null : dollarsToCents(String(proPrice));
}
