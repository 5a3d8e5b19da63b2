import { isGoneError } from '@/core/errors';
import { slugFrom } from '@/core/texts/strings';

/**
 * The last thing that the service made under this title, or null: it names a thing after its title, and numbers those that
 * follow under the same name.
 */
export async function findLastTitled<TThing extends { readonly slug: string }>(
  title: string,
  fetchThing: (slug: string) => Promise<TThing>,
): Promise<TThing | null> {
  const name = slugFrom(title);
  const findFrom = async (number: number): Promise<TThing | null> => {
    const slug = number === 1 ? name : `${name}-${number}`;
    const found = await fetchThing(slug).catch(giveNullForGone);
    return found?.slug === slug ? ((await findFrom(number + 1)) ?? found) : null;
  };
  return name ? findFrom(1) : null;
}

export function giveNullForGone(error: unknown): null {
  if (isGoneError(error)) return null;
  throw error;
}
