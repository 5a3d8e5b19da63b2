/** Typing pauses for this long before a text is sent. */
const PAUSE_MS = 1000;

type Save = (text: string) => unknown;

interface Autosave {
  /** It has to begin its change of the thing at once. */
  readonly setSave: (save: Save) => void;
  readonly change: (text: string) => void;
  /** Saves what is typed now, if it was not saved yet. */
  readonly finish: () => void;
}

/** Texts that wait for a pause after the last key, with what each is a part of. */
const typing = new Map<Autosave, string>();

/** Saves a text of `thing` a moment after its last change, or as soon as somebody waits for the thing. */
export function createAutosave(thing: string): Autosave {
  let save: Save | undefined;
  let typed = '';
  let timer: ReturnType<typeof setTimeout> | undefined;

  const autosave: Autosave = {
    setSave(nextSave) {
      save = nextSave;
    },
    change(text) {
      typed = text;
      typing.set(autosave, thing);
      clearTimeout(timer);
      timer = setTimeout(autosave.finish, PAUSE_MS);
    },
    finish() {
      clearTimeout(timer);
      if (typing.delete(autosave)) save?.(typed);
    },
  };
  return autosave;
}

/** Whoever needs what was typed does not wait for the pause. */
export function finishTyping(isNeeded: (thing: string) => boolean): void {
  for (const [autosave, thing] of typing) if (isNeeded(thing)) autosave.finish();
}

/** The member leaves. What they typed last is kept like any change that could not be sent: it waits for them here. */
export const forgetTyping = () => finishTyping(() => true);
