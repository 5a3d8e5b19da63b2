import { readdir, readFile } from 'node:fs/promises';

import { openApp, startService } from '../e2e/app';
import { note } from './figures';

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

const SCRIPTS = 'dist/bench/_expo/static/js/web';

test('the feed shows without what only other screens need', async () => {
  const app = await openApp(await startService({ site: 'dist/bench' }), '/feed', { prepare: watchModules });
  const modules = await (await app.page.waitForFunction(() => window.modulesBeforeFeed)).jsonValue();
  const files = await readModuleFiles();
  const run = modules!.map(({ id, size }) => ({ size, file: files[id]! }));

  note('modules that run before the feed shows', run.length, 650);
  note('their size', run.reduce((sum, { size }) => sum + size, 0) / 1024, 1000, 'KB');
});

/** Notes each module that runs, until the first photo is there. */
function watchModules() {
  const run: RunModule[] = [];
  let define: Window['__d'];
  Object.defineProperty(window, '__d', {
    set: (value: Window['__d']) => (define = value),
    get: (): Window['__d'] => (factory, id, needs) => {
      const size = factory.toString().length;
      define(
        (...args) => {
          run.push({ id, size });
          factory(...args);
        },
        id,
        needs,
      );
    },
  });

  const onLoad = ({ target }: Event) => {
    if (target instanceof Element && target.closest('#feed')) window.modulesBeforeFeed ??= [...run];
  };
  document.addEventListener('load', onLoad, true);
}

/** The files of the built app's modules, in the order of their numbers. */
async function readModuleFiles(): Promise<readonly string[]> {
  const name = (await readdir(SCRIPTS)).find((file) => file.endsWith('.map'))!;
  const { sources } = JSON.parse(await readFile(`${SCRIPTS}/${name}`, 'utf8')) as { sources: string[] };
  return sources.slice(sources.indexOf('/index.ts'));
}
