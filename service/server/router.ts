import type { Answer } from './answers';
import type { Call } from './call';

export type Handler = (call: Call) => Answer | Promise<Answer>;

/** Written as "GET /v2/works/:slug". A fixed segment wins over a named one, and "*" takes the rest of a path. */
export type Routes = Readonly<Record<string, Handler>>;

interface Branch {
  readonly fixed: Map<string, Branch>;
  named?: Branch;
  rest?: Route;
  route?: Route;
}

interface Route {
  readonly pattern: string;
  readonly names: readonly string[];
  readonly handler: Handler;
}

export interface Match {
  /** The route's own path, as its feature wrote it. */
  readonly pattern: string;
  readonly params: Readonly<Record<string, string>>;
  readonly handler: Handler;
}

export function createRouter(tables: readonly Routes[]) {
  const roots = new Map<string, Branch>();

  for (const [key, handler] of tables.flatMap(Object.entries<Handler>)) {
    const [method = '', pattern = ''] = key.split(' ');
    const names: string[] = [];
    let branch = getOrMake(roots, method);
    for (const segment of getSegments(pattern)) {
      if (segment === '*') {
        branch.rest = { pattern, names, handler };
        break;
      }
      if (segment.startsWith(':')) {
        names.push(segment.slice(1));
        branch = branch.named ??= makeBranch();
      } else {
        branch = getOrMake(branch.fixed, segment);
      }
    }
    if (pattern.endsWith('*')) continue;
    if (branch.route) throw new Error(`Two routes answer ${key}`);
    branch.route = { pattern, names, handler };
  }

  return function match(method: string, path: string): Match | null {
    const root = roots.get(method);
    const found = root && walk(root, getSegments(path), 0, []);
    if (!found) return null;
    const { route, values } = found;
    const params = Object.fromEntries(route.names.map((name, index) => [name, values[index] ?? '']));
    return { pattern: route.pattern, params, handler: route.handler };
  };
}

function walk(
  branch: Branch,
  segments: readonly string[],
  index: number,
  values: readonly string[],
): { route: Route; values: readonly string[] } | null {
  const segment = segments[index];
  if (segment === undefined) return branch.route ? { route: branch.route, values } : null;

  const fixed = branch.fixed.get(segment);
  return (
    (fixed && walk(fixed, segments, index + 1, values)) ??
    (branch.named && walk(branch.named, segments, index + 1, [...values, decodeSegment(segment)])) ??
    (branch.rest ? { route: branch.rest, values } : null)
  );
}

const makeBranch = (): Branch => ({ fixed: new Map() });

function getOrMake(branches: Map<string, Branch>, key: string): Branch {
  const branch = branches.get(key) ?? makeBranch();
  branches.set(key, branch);
  return branch;
}

const getSegments = (path: string) => path.split('/').filter(Boolean);

/** A piece of an address as its writer meant it, or as it stands when that can't be told. */
export function decodeSegment(segment: string): string {
  try {
    return decodeURIComponent(segment);
  } catch {
    return segment;
  }
}
