interface ColumnLayoutParams {
  readonly containerWidth: number;
  /** How wide a column wants to be. */
  readonly targetWidth: number;
  readonly margin: number;
}

export function computeColumnLayout({ containerWidth, targetWidth, margin }: ColumnLayoutParams) {
  const cols = Math.min(5, Math.max(2, Math.floor(containerWidth / targetWidth)));
  return { cols, itemWidth: Math.floor((containerWidth - margin * (cols - 1)) / cols) };
}

export interface CallGridOptions {
  /** What the grid may take of the screen, its insets included. */
  readonly containerWidth: number;
  readonly paddingHorizontal: number;
  readonly targetItemWidth?: number;
  readonly colMargin?: number;
  readonly rowMargin?: number;
  readonly aspectRatio?: number;
  readonly horizontalAlign?: 'left' | 'center';
}

/** The title and the line of facts under a cover. */
const TEXT_HEIGHT = 36;

/** How calls are laid out in columns. */
export function getCallFormWorkGridListInfo(
  options: CallGridOptions & { readonly isMobile: boolean | null; readonly isDesktop: boolean | null },
) {
  const { isMobile, isDesktop, targetItemWidth: targetWidth = 320 } = options;
  const colMargin = options.colMargin ?? (isDesktop ? 20 : 15);
  const rowMargin = options.rowMargin ?? (isDesktop ? 30 : 20);
  const containerWidth = options.containerWidth - 2 * options.paddingHorizontal;
  const { cols, itemWidth } = computeColumnLayout({ containerWidth, targetWidth, margin: colMargin });
  const aspectRatio = options.aspectRatio ?? (isMobile ? 1.9 : 2.5);
  return {
    containerWidth,
    targetWidth,
    cols,
    itemWidth,
    itemHeightApprox: itemWidth / aspectRatio + TEXT_HEIGHT,
    colMargin,
    rowMargin,
    aspectRatio,
    logoAlign: options.horizontalAlign ?? (isMobile ? ('center' as const) : ('left' as const)),
  };
}
