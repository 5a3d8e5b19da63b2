/** What `require` gives for a file of the app; only the toolkit knows what it means. */
export type AssetSource = number | string | { readonly uri: string };
