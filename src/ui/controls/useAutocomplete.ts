import { useEffect, useRef, useState } from 'react';

interface AutocompleteOptions<Item> {
  readonly initialItem?: Item | null;
  readonly itemToString: (item: Item | null) => string;
  readonly getItems: (text: string) => Promise<readonly Item[]>;
  /** When given, the selection follows every typed text. */
  readonly getItemFromString?: (text: string) => Item | null;
  readonly debounce?: number;
  /** What is chosen goes into a list of the owner's, and the field is ready for more. */
  readonly staysEmpty?: boolean;
  readonly onChange: (item: Item | null) => void;
}

/** The search for the text as it stands. */
interface Search<Item> {
  readonly timer?: ReturnType<typeof setTimeout>;
  /** Starts it, if its pause is not over yet. */
  readonly run: () => Promise<readonly Item[]>;
}

export type AutocompleteController<Item> = ReturnType<typeof useAutocomplete<Item>>;

/** The text, the suggestions for it and the selection of an autocomplete. */
export function useAutocomplete<Item>(options: AutocompleteOptions<Item>) {
  const { itemToString, getItems, getItemFromString, debounce, staysEmpty, onChange } = options;
  const [selected, setSelected] = useState<Item | null>(options.initialItem ?? null);
  const [text, setText] = useState(() => itemToString(selected));
  const [items, setItems] = useState<readonly Item[]>([]);
  const [isOpen, setIsOpen] = useState(false);
  const searchRef = useRef<Search<Item> | null>(null);

  /** Whatever is still on its way belongs to an older text. */
  const endSearch = () => {
    clearTimeout(searchRef.current?.timer);
    searchRef.current = null;
  };

  const startSearch = (searched: string, delay?: number) => {
    endSearch();
    let answer: Promise<readonly Item[]> | undefined;
    const fetchItems = async () => {
      // Callers show their failures themselves; the last suggestions stay in sight.
      const found = await getItems(searched).catch(() => null);
      if (found && searchRef.current === search) setItems(found);
      return found ?? [];
    };
    const run = () => {
      answer = answer ?? fetchItems();
      return answer;
    };
    const search: Search<Item> = { run, timer: delay ? setTimeout(() => void run(), delay) : undefined };
    searchRef.current = search;
    if (!delay) void run();
  };

  useEffect(
    () => () => {
      clearTimeout(searchRef.current?.timer);
      searchRef.current = null;
    },
    [],
  );

  /** The suggestions for the text as it stands; null when it has changed before they came. */
  const findOwnItems = async (): Promise<readonly Item[] | null> => {
    const search = searchRef.current;
    if (!search) return [];
    const found = await search.run();
    return searchRef.current === search ? found : null;
  };

  const select = (item: Item | null) => {
    const kept = staysEmpty ? null : item;
    endSearch();
    setText(itemToString(kept));
    setItems([]);
    setIsOpen(false);
    setSelected(kept);
    onChange(item);
  };

  /** Drops a text that led to no selection. */
  const reset = () => {
    endSearch();
    setText(itemToString(selected));
    setItems([]);
    setIsOpen(false);
  };

  return {
    text,
    items,
    selected,
    isOpen,
    hasMenu: isOpen && items.length > 0,
    /** Whether the text stands for nothing that was chosen. */
    isUnpicked: text !== itemToString(selected) && (staysEmpty || !getItemFromString),
    select,
    reset,

    /** Tells whether the text alone was a choice, and the field is done with it. */
    changeText(typed: string): boolean {
      if (typed && typed === itemToString(selected)) {
        reset();
        return false;
      }
      const item = getItemFromString?.(typed) ?? null;
      if (staysEmpty && item !== null) {
        select(item);
        return true;
      }
      setText(typed);
      setIsOpen(true);
      if (getItemFromString) {
        setSelected(item);
        onChange(item);
      }
      startSearch(typed, debounce);
      return false;
    },

    /** Those in sight may still belong to an older text. */
    getOwnItems: async () => (isOpen ? findOwnItems() : []),

    /** Selects what the whole text names; an empty one names nothing. Gives whether it could. */
    async selectTyped(): Promise<boolean> {
      const typed = text.trim().toLowerCase();
      const named = typed
        ? (await findOwnItems())?.find((item) => itemToString(item).toLowerCase() === typed)
        : null;
      if (named !== undefined) select(named);
      return named !== undefined;
    },

    open() {
      setIsOpen(true);
      startSearch(text);
    },

    close() {
      setIsOpen(false);
    },

    clear() {
      select(null);
      startSearch('');
    },
  };
}
