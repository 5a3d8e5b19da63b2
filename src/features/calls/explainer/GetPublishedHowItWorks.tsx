interface GetPublishedHowItWorksProps {
  /** Before the first block and after the last one. */
  readonly paddingLeft: number;
  readonly onHide: () => void;
}

/** How submitting works, block by block. */
export function GetPublishedHowItWorks(_props: GetPublishedHowItWorksProps) {
  return null;
}
