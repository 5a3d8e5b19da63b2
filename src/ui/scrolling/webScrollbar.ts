interface WebScrollbarOptions {
  readonly id: string;
  readonly colors: { readonly bg: string };
  readonly trackMarginVertical?: number;
}

/** Room that a scroll bar takes beside its content: none, the phone draws it over the content. */
export const WEB_SCROLLBAR_WIDTH = 0;

/** The data for a scroll view and the element to draw before it: none, for the same reason. */
export function useWebScrollbarStyles(
  _options: WebScrollbarOptions,
): readonly [dataSet: null, element: null] {
  return NO_STYLES;
}

const NO_STYLES = [null, null] as const;
