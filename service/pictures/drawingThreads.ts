import { availableParallelism } from 'node:os';
import { Worker } from 'node:worker_threads';

import type { DrawingResult, DrawingTask } from './drawingTask';

interface Job {
  readonly task: DrawingTask;
  readonly done: (bytes: Buffer) => void;
  readonly failed: (error: Error) => void;
}

const MOST = Math.max(1, availableParallelism() - 1);
const PATIENCE = 30_000;

const waiting: Job[] = [];
const idle: Worker[] = [];
let hired = 0;
let closing: NodeJS.Timeout | undefined;

/** Has a picture drawn or scaled by the next free thread. */
export function perform(task: DrawingTask): Promise<Buffer> {
  return new Promise((done, failed) => {
    waiting.push({ task, done, failed });
    if (idle.length === 0 && hired < MOST) hire();
    assign();
  });
}

function hire() {
  hired += 1;
  const worker = new Worker(new URL('./startDrawingWorker.mjs', import.meta.url));
  worker.on('exit', () => (hired -= 1));
  idle.push(worker);
}

function assign() {
  clearTimeout(closing);
  while (idle.length > 0 && waiting.length > 0) work(idle.pop()!, waiting.shift()!);
  // Each thread keeps some hundred megabytes to draw with.
  if (waiting.length === 0) closing = setTimeout(dismiss, PATIENCE).unref();
}

function work(worker: Worker, { task, done, failed }: Job) {
  const finish = () => {
    worker.off('message', receive);
    worker.off('error', fail);
    worker.unref(); // an idle thread doesn't hold the process
    assign();
  };
  const receive = (result: DrawingResult) => {
    if ('bytes' in result) done(Buffer.from(result.bytes));
    else failed(new Error(result.error));
    idle.push(worker);
    finish();
  };
  const fail = (error: unknown) => {
    failed(error instanceof Error ? error : new Error(String(error)));
    finish();
  };
  worker.ref();
  worker.on('message', receive);
  worker.on('error', fail);
  worker.postMessage(task);
}

function dismiss() {
  for (const worker of idle.splice(0)) void worker.terminate();
}
