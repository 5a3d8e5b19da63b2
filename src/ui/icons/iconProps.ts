export interface IconProps {
  /** Width and height; 24 when not given. */
  readonly size?: number;
  readonly color?: string;
}
