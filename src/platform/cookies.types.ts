/** Each cookie's attributes, its value among them, by the cookie's name. */
export type Cookies = Readonly<Record<string, { readonly value: string }>>;
