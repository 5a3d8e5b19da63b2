/** One way to submit to a call. Prices are decimal texts in US dollars; "0.00" is free. */
export interface PricingOption {
  /** 0 until the option is saved. */
  readonly id: number;
  readonly title: string;
  readonly description: string;
  readonly price: string | number;
  /** Applies in place of `price` wherever it is set. */
  readonly proPrice: string | number | null;
  readonly createdById: number;
  readonly dateCreated: number;
  readonly dateDeleted: number | null;
  readonly estimatedPageCount: string | number | null;
  readonly decisionTimeframeHours: number | null;
  readonly pricingOptionTypeStr: 'standard' | 'priority';
  readonly refundPolicyStr: 'not_refundable' | 'refund_if_rejected';
  /** The option's own image counts apply in place of the call's. */
  readonly isCustomImageNum: boolean;
  readonly minImages: number;
  readonly maxImages: number;
  /** True: an advertising option; false: a contribution option; null: price and features decide. */
  readonly payForPlacement: boolean | null;
  readonly minProfileLevel: 'pro' | null;

  /** Lists of calls carry shorter options, without these. */
  readonly ownerId?: number;
  readonly refundPolicyConfirmed?: boolean;
  readonly features?: readonly PricingOptionFeature[];
  readonly categoryPricingOptions?: readonly CategoryPricingOption[];
}

export interface PricingOptionFeature {
  readonly id: number;
  readonly pricingOptionId: number;
  readonly featureType: PricingOptionFeatureType;
  readonly priorityTimeframeHours: number | null;
}

export interface PricingOptionFeatureType {
  readonly id: number;
  readonly title: string;
  /** A feature that is delivered within a number of hours. */
  readonly priority: boolean;
  readonly approved: boolean;
  readonly description?: string | null;
  readonly medium?: string;
}

/** One option's use by one call; with a `dateDeleted` the call no longer offers it. */
export interface CategoryPricingOption {
  readonly categoryId: number;
  readonly pricingOptionId: number;
  readonly dateDeleted: number | null;
  readonly pricingOption?: PricingOption;
}
