/** What the home page gives each of its sections. */
export interface SectionProps {
  readonly refreshKey: string;
  readonly paddingLeft: number;
}
