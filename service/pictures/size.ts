export interface Size {
  readonly width: number;
  readonly height: number;
}

/** The largest size of the same shape that the box holds, never larger than the picture itself. */
export function fit({ width, height }: Size, box: Size): Size {
  const scale = Math.min(1, box.width / width, box.height / height);
  return { width: Math.max(1, Math.round(width * scale)), height: Math.max(1, Math.round(height * scale)) };
}
