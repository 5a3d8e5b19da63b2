/*
 * Measures which modules run, and how much time passes, until the feed's first picture is there.
 * watchModules wraps the function by which the bundle defines its modules, so it must be in the
 * page before the bundle. The picture's load ends the list and sets a mark. The first opening
 * gives the modules, whose numbers the source map turns into file names; the reloads after it give
 * the times.
 */
import { readdir, readFile } from 'node:fs/promises';

import { openApp, startService } from '../e2e/app';
import { median, note } from './figures';
import { tracePage } from './tracePage';

interface RunModule {
  readonly id: number;
  readonly size: number;
}

declare global {
  interface Window {
    __d: (run: (...args: unknown[]) => void, id: number, needs: readonly number[]) => void;
    modulesBeforeFeed?: readonly RunModule[];
  }
}

const SCRIPTS = `${process.env.SITE_DIR}/_expo/static/js/web`;
const RUNS = 5;

/** What the feed can do without: the staff's tools and the screens of other features. Names and texts are small. */
const NEEDLESS = [/^\/src\/admin\/(?!.*(screens|Texts)\.ts$)/, /^\/src\/features\/(?!feed\/).*Screen\.tsx$/];

test('the feed is there soon, without what only other screens need', async () => {
  const app = await openApp(await startService(), '/feed', { prepare: watchModules });
  // The list stays undefined until the first picture has loaded, so waiting for it is waiting for
  // the feed.
  const waitForFeed = async () =>
    (await (await app.page.waitForFunction(() => window.modulesBeforeFeed)).jsonValue())!;
  const modules = await waitForFeed();

  const times: number[] = [];
  for (let run = 0; run < RUNS; run += 1) {
    const trace = await tracePage(app, async () => {
      await app.reload();
      await waitForFeed();
    });
    // Both marks come from watchModules, which runs anew in the reloaded page.
    times.push(trace.getTime('started', 'feed shows'));
  }

  const files = await readModuleFiles();
  const needless = modules
    .map(({ id }) => files[id]!)
    .filter((file) => NEEDLESS.some((kind) => kind.test(file)));
  if (needless.length > 0) console.log('The feed can do without', needless);

  note('modules that run before the feed shows', modules.length, 850);
  note('of them the staff’s, or other features’ screens', needless.length, 0);
  note('their size', modules.reduce((sum, { size }) => sum + size, 0) / 1024, 1500, 'KB');
  note('first photo after a start', median(times), 1000, 'ms');
});

/** Notes each module that runs, until the first photo is there. */
function watchModules() {
  // Set at zero, where the page's clock begins, so that the time before this function ran counts
  // too.
  performance.mark('started', { startTime: 0 });
  const modules: RunModule[] = [];
  let define: Window['__d'];
  // The bundle assigns its own function, which the setter keeps; whoever reads it to define a
  // module gets the wrapper instead.
  Object.defineProperty(window, '__d', {
    set(value: Window['__d']) {
      define = value;
    },
    get: (): Window['__d'] => (factory, id, needs) => {
      // The length of the module's code in characters, which the table shows as its size.
      const size = factory.toString().length;
      define(
        (...args) => {
          // Reached when the module is first required. One that is merely defined never gets into
          // the list.
          modules.push({ id, size });
          factory(...args);
        },
        id,
        needs,
      );
    },
  });

  const onLoad = ({ target }: Event) => {
    if (!(target instanceof Element) || !target.closest('#feed')) return;
    // Later pictures must not replace the list or set the mark again.
    if (window.modulesBeforeFeed) return;
    // A copy, as further modules may still run and be added to the original.
    window.modulesBeforeFeed = [...modules];
    performance.mark('feed shows');
  };
  // A picture's load event doesn't bubble, so the document hears it only while capturing.
  document.addEventListener('load', onLoad, true);
}

/** The files of the built app's modules, in the order of their numbers. */
async function readModuleFiles(): Promise<readonly string[]> {
  const name = (await readdir(SCRIPTS)).find((file) => file.endsWith('.map'))!;
  const { sources } = JSON.parse(await readFile(`${SCRIPTS}/${name}`, 'utf8')) as { sources: string[] };
  // The numbers begin with the entry, so what the map lists before it is cut off: if the entry
  // stands at place 3, module 2 is found at place 5.
  return sources.slice(sources.indexOf('/index.ts'));
}
