// Worker threads don't inherit the loader for TypeScript, so they begin here.
import { tsImport } from 'tsx/esm/api';

await tsImport('./drawingWorker.ts', import.meta.url);
