/** What the page reads of React's own records. */
interface Fiber {
  readonly tag: number;
  readonly flags: number;
  readonly type: View | { readonly type?: View; readonly render?: View } | string | null;
  readonly child: Fiber | null;
  readonly sibling: Fiber | null;
  /** The same view as it was before; null for a new one. */
  readonly alternate: Fiber | null;
}

type View = (props: unknown) => unknown;

declare global {
  interface Window {
    /** How often each view was drawn again since the last look, by name. */
    redrawn: Record<string, number>;
  }
}

/** Counts what is drawn again. It stands where React looks for its developer tools, so it must run before the app. */
export function watchDrawings() {
  const VIEWS = [0, 1, 11, 14, 15]; // functions, classes and their wrappers
  const DREW = 1;
  window.redrawn = {};

  function getName({ type }: Fiber): string {
    const view = typeof type === 'object' ? (type?.type ?? type?.render) : type;
    return (typeof view === 'function' && view.name) || 'unnamed';
  }

  function count(fiber: Fiber | null) {
    for (let next = fiber; next; next = next.sibling) {
      const before = next.alternate;
      if (before && VIEWS.includes(next.tag) && next.flags & DREW) {
        const name = getName(next);
        window.redrawn[name] = (window.redrawn[name] ?? 0) + 1;
      }
      if (before && before.child !== next.child) count(next.child);
    }
  }

  Object.assign(window, {
    __REACT_DEVTOOLS_GLOBAL_HOOK__: {
      supportsFiber: true,
      inject: () => 1,
      onCommitFiberRoot: (_renderer: number, root: { readonly current: Fiber }) => count(root.current),
      onCommitFiberUnmount: () => {},
    },
  });
}

/** All redraws, or those of some views. */
export function countRedraws(redrawn: Record<string, number>, names = Object.keys(redrawn)): number {
  return names.reduce((sum, name) => sum + (redrawn[name] ?? 0), 0);
}
