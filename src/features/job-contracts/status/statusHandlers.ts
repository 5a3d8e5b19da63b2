/** What a contract's banner can start. Without a handler there is no button for it. */
export interface ContractStatusHandlers {
  readonly onRespond?: () => void;
  readonly onShowActivity?: () => void;
  readonly onChat?: () => void;
  readonly onArchive?: () => void;
  readonly onShortlist?: () => void;
  readonly onUndecided?: () => void;
  readonly onUnfilter?: () => void;
  readonly onClosePost?: () => void;
  readonly onApprove?: () => void;
  readonly onReject?: () => void;
}
