import { useEffect, useRef, useState } from 'react';

interface AutocompleteOptions<Item> {
  readonly initialItem?: Item | null;
  readonly itemToString: (item: Item | null) => string;
  readonly getItems: (text: string) => Promise<readonly Item[]>;
  /** When given, the selection follows every typed text. */
  readonly getItemFromString?: (text: string) => Item | null;
  readonly debounce?: number;
  readonly onChange: (item: Item | null) => void;
}

export type AutocompleteController<Item> = ReturnType<typeof useAutocomplete<Item>>;

/** The text, the suggestions for it and the selection of an autocomplete. */
export function useAutocomplete<Item>(options: AutocompleteOptions<Item>) {
  const { itemToString, getItems, getItemFromString, debounce, onChange } = options;
  const [selected, setSelected] = useState<Item | null>(options.initialItem ?? null);
  const [text, setText] = useState(() => itemToString(selected));
  const [items, setItems] = useState<readonly Item[]>([]);
  const [isOpen, setIsOpen] = useState(false);
  const search = useRef<{ id: number; timer?: ReturnType<typeof setTimeout> }>({ id: 0 });

  /** Whatever is still on its way belongs to an older text. */
  const endSearch = () => {
    clearTimeout(search.current.timer);
    search.current.id += 1;
  };

  const startSearch = (searched: string, delay?: number) => {
    endSearch();
    const { id } = search.current;
    const fetchItems = async () => {
      // Callers show their failures themselves; the last suggestions stay.
      const found = await getItems(searched).catch(() => null);
      if (found && id === search.current.id) setItems(found);
    };
    if (delay) search.current.timer = setTimeout(() => void fetchItems(), delay);
    else void fetchItems();
  };

  useEffect(() => {
    const current = search.current;
    return () => {
      clearTimeout(current.timer);
      current.id += 1;
    };
  }, []);

  const select = (item: Item | null) => {
    endSearch();
    setText(itemToString(item));
    setItems([]);
    setIsOpen(false);
    setSelected(item);
    onChange(item);
  };

  return {
    text,
    items,
    selected,
    isOpen,
    hasMenu: isOpen && items.length > 0,
    select,

    changeText(typed: string) {
      setText(typed);
      setIsOpen(true);
      if (typed && typed === itemToString(selected)) return;

      if (getItemFromString) {
        const item = getItemFromString(typed);
        setSelected(item);
        onChange(item);
      }
      startSearch(typed, debounce);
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

    /** Drops a text that led to no selection. */
    reset() {
      endSearch();
      setText(itemToString(selected));
      setItems([]);
      setIsOpen(false);
    },
  };
}
