import type { Cookies } from './cookies.types';

/** Those that pages may see; the login's is not among them. */
export async function readCookies(_url: string): Promise<Cookies> {
  const pairs = document.cookie.split('; ').filter(Boolean);
  return Object.fromEntries(
    pairs.map((pair) => {
      const [name = '', ...value] = pair.split('=');
      return [name, { value: value.join('=') }];
    }),
  );
}

export async function clearCookies(): Promise<boolean> {
  for (const name of Object.keys(await readCookies(''))) document.cookie = `${name}=; max-age=0; path=/`;
  return true;
}
