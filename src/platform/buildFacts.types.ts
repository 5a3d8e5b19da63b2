/** What a build says about itself and its device, for those who look into a fault. By name, in the order to show. */
export type BuildFacts = Readonly<Record<string, unknown>>;
