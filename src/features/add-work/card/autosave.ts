/** Typing pauses for this long before a text is sent. */
const PAUSE_MS = 1000;

type Save = (text: string) => Promise<void>;

export interface Autosave {
  readonly setSave: (save: Save) => void;
  readonly change: (text: string) => void;
  /** Saves what is typed now, and ends when nothing is left to save. */
  readonly finish: () => Promise<void>;
}

const unsaved = new Set<Autosave>();

/** Saves a text a moment after its last change. */
export function createAutosave(): Autosave {
  let save: Save | undefined;
  let typed: string | null = null;
  let timer: ReturnType<typeof setTimeout> | undefined;
  let running = Promise.resolve();

  async function saveTyped() {
    if (typed === null) return;
    const text = typed;
    typed = null;
    await save?.(text);
    if (typed === null) unsaved.delete(autosave);
  }

  const autosave: Autosave = {
    setSave(nextSave) {
      save = nextSave;
    },
    change(text) {
      typed = text;
      unsaved.add(autosave);
      clearTimeout(timer);
      timer = setTimeout(() => void autosave.finish(), PAUSE_MS);
    },
    finish() {
      clearTimeout(timer);
      running = running.then(saveTyped);
      return running;
    },
  };
  return autosave;
}

/** Whoever is about to use what the member wrote a moment ago waits for this. */
export async function finishAutosaves(): Promise<void> {
  await Promise.all([...unsaved].map(({ finish }) => finish()));
}
