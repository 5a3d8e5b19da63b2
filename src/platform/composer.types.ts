export interface Mail {
  readonly subject: string;
  readonly body: string;
}
