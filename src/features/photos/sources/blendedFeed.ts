import { distinctBy } from '@/core/lists';
import type { Work } from '@/domain/works/work';

export interface BlendedFeedItem<TEntry = unknown> {
  /** The work's. */
  readonly id: number;
  readonly work: Work;
  readonly entry: TEntry | null;
}

export interface BlendedFeedPage<TEntry = unknown> {
  readonly items: readonly BlendedFeedItem<TEntry>[];
  readonly total: number | null;
  readonly complete: boolean;
}

/** One source of a feed that is blended from several. */
export interface FeedSpec<TEntry = unknown> {
  readonly id: string;
  readonly fetchItems: (page: {
    readonly offset: number;
    readonly limit: number;
  }) => Promise<BlendedFeedPage<TEntry>>;
  /** How many items it gives to each round; fractions add up over the rounds. */
  readonly repetitionPattern: number;
}

interface CachedSource<TEntry> {
  readonly offset: number;
  readonly items: readonly BlendedFeedItem<TEntry>[];
  readonly complete: boolean;
}

type CachedSources<TEntry> = Map<string, CachedSource<TEntry>>;

/** Per feed and source, what was fetched so far. */
export type BlendedFeedCache<TEntry = unknown> = Map<string, CachedSources<TEntry>>;

interface BlendParams<TEntry> {
  readonly id: string;
  readonly feedSpecs: readonly FeedSpec<TEntry>[];
  readonly cache: BlendedFeedCache<TEntry>;
  readonly offset: number;
  readonly limit: number;
}

/** The items at some places of the blend; only sources that run out on the way are asked for more. */
export async function fetchBlendedFeed<TEntry>(
  params: BlendParams<TEntry>,
): Promise<BlendedFeedItem<TEntry>[]> {
  const { id, cache, offset, limit } = params;
  if (offset === 0) cache.delete(id);
  const sources: CachedSources<TEntry> = cache.get(id) ?? new Map();
  cache.set(id, sources);

  const { exhaustedFeedSpecs } = collateBlendedFeed(params);
  await Promise.all(
    exhaustedFeedSpecs.map(async (spec) => {
      const before = sources.get(spec.id) ?? EMPTY_SOURCE;
      if (before.complete) return;
      const { items, complete } = await spec.fetchItems({ offset: before.offset, limit });
      sources.set(spec.id, {
        offset: before.offset + items.length,
        items: [...before.items, ...items],
        complete,
      });
    }),
  );

  // A new first page may have begun another blend meanwhile: this one goes on with what it started from.
  const { result } = collateBlendedFeed({ ...params, cache: new Map([[id, sources]]) });
  return distinctBy(result.slice(offset, offset + limit), (item) => item.id);
}

const EMPTY_SOURCE: CachedSource<never> = { offset: 0, items: [], complete: false };

/** The blend as far as the fetched items go, and the sources whose items are all in it. */
export function collateBlendedFeed<TEntry>({ id, feedSpecs, cache, offset, limit }: BlendParams<TEntry>): {
  result: BlendedFeedItem<TEntry>[];
  exhaustedFeedSpecs: FeedSpec<TEntry>[];
} {
  const sources = feedSpecs.map((spec) => ({
    spec,
    items: cache.get(id)?.get(spec.id)?.items ?? [],
    used: 0,
    carry: 0,
  }));
  const result: BlendedFeedItem<TEntry>[] = [];
  const isUsedUp = ({ used, items }: (typeof sources)[number]) => used >= items.length;

  for (let turn = 0; result.length < offset + limit && !sources.every(isUsedUp); turn += 1) {
    const source = sources[turn % sources.length]!;
    const quota = source.spec.repetitionPattern + source.carry;
    source.carry = quota < 1 ? quota : 0;
    if (quota < 1) continue;
    const items = source.items.slice(source.used, source.used + Math.ceil(quota));
    source.used += items.length;
    result.push(...items);
  }
  return { result, exhaustedFeedSpecs: sources.filter(isUsedUp).map(({ spec }) => spec) };
}
