/*
 * Lets code outside React open dialogs and await their answers. A request becomes an entry that
 * carries its promise's resolver; it goes through a module-level reference to the mounted host,
 * which keeps the entries in state and draws one item for each. When a dialog is answered, its
 * item removes the entry by id and resolves the promise. The host must have mounted before the
 * first request, which otherwise rejects.
 */
import { useEffect, useLayoutEffect, useState } from 'react';

import { InvariantError } from '@/core/errors';
import { tellIfMemberStays } from '@/core/session/sessionEnd';
import { randomUuid } from '@/platform/random';
import { getFrontTheme, ThemeProvider, type ThemeType, useTheme } from '@/ui/theme/themes';

import { AlertDialog, type AlertDialogProps, type AlertResult } from './AlertDialog';
import { ConfirmDialog, type ConfirmDialogProps } from './ConfirmDialog';

export { AlertDialog, ConfirmDialog };
export type { AlertResult };

interface DialogTheme {
  /** That of the screen in front, unless said otherwise. */
  readonly theme?: ThemeType;
}
type AlertOptions = AlertDialogProps & DialogTheme;
export type ConfirmOptions = ConfirmDialogProps & DialogTheme;

interface InfoAlert extends AlertOptions {
  readonly type: 'info';
  readonly id: string;
  /**
   * Resolves the promise of showAlertDialog; null stands for no button.
   */
  readonly resultCallback: (result: AlertResult) => void;
}

interface ConfirmAlert extends ConfirmOptions {
  readonly type: 'confirm';
  readonly id: string;
  readonly resultCallback: (isConfirmed: boolean) => void;
}

/**
 * The type field tells the two apart, and with it which answer the callback takes.
 */
type AlertInfo = InfoAlert | ConfirmAlert;

interface AlertDialogContextValue {
  /**
   * What is open as of the last published render; dropAlertDialogs reads it, as it has no access
   * to the state.
   */
  readonly alerts: readonly AlertInfo[];
  readonly addAlert: (alert: AlertInfo) => void;
  readonly removeAlert: (id: string) => void;
}

/** The mounted host; through it dialogs open from any code. */
const alertDialogContextValueRef: { current: AlertDialogContextValue | null } = { current: null };

/** Shows a dialog and gives the button that closed it. */
export function showAlertDialog(options?: AlertOptions): Promise<AlertResult> {
  // getHost may throw in here, and a throw inside the executor rejects the promise.
  return new Promise((resultCallback) => {
    getHost().addAlert({ type: 'info', id: randomUuid(), resultCallback, ...options });
  });
}

/** Asks the member to confirm; true once that is done, the confirmed action included. */
export function showConfirmDialog(options?: ConfirmOptions): Promise<boolean> {
  // Each call gets its own id, so two questions asked at once stand side by side and are answered
  // separately.
  return confirmAs(randomUuid(), options);
}

/** The same for a question about the calling view: it goes away with the view, unanswered. */
export function useConfirmDialog() {
  // Made once for each calling view, so ask stays the same function between renders and the
  // cleanup below knows the id of the question it has to remove.
  const [{ id, ask }] = useState(() => {
    const questionId = randomUuid();
    return { id: questionId, ask: (options?: ConfirmOptions) => confirmAs(questionId, options) };
  });
  // Only removes the dialog: the promise stays pending, so code that awaits the answer does not
  // run on for a view that is gone.
  useLayoutEffect(() => () => alertDialogContextValueRef.current?.removeAlert(id), [id]);
  return ask;
}

function confirmAs(id: string, options?: ConfirmOptions): Promise<boolean> {
  return new Promise((resultCallback) => {
    getHost().addAlert({ type: 'confirm', id, resultCallback, ...options });
  });
}

/** For a member who leaves: the next one is not asked what they were. */
export function dropAlertDialogs() {
  const host = alertDialogContextValueRef.current;
  // Here, unlike above, the promises are settled, so that code awaiting them can finish. The
  // callers' onDone and onCancel are not called.
  host?.alerts.forEach((alert) => {
    host.removeAlert(alert.id);
    leaveUnanswered(alert);
  });
}

/**
 * Gives what a member would by choosing nothing: null for an alert, false for a confirmation.
 */
function leaveUnanswered({ type, resultCallback }: AlertInfo) {
  if (type === 'info') resultCallback(null);
  else resultCallback(false);
}

function getHost(): AlertDialogContextValue {
  if (!alertDialogContextValueRef.current) throw new InvariantError('Missing alert dialog context');
  return alertDialogContextValueRef.current;
}

/** Draws the open dialogs, the newest on top. Stands once, near the root of the app. */
export function AlertDialogs() {
  const [alerts, setAlerts] = useState<readonly AlertInfo[]>([]);
  // Both functions are made once and change the list through an updater, so they work on the
  // current entries however old the reference to them is.
  const [host] = useState(() => ({
    addAlert: (options: AlertInfo) => {
      // The theme is read when the dialog is asked for, not when the timer draws it. The options
      // are spread later, so a theme given by the caller wins.
      const alert = { theme: getFrontTheme(), ...options };
      // If the member does not stay, nothing is drawn and the promise gets its empty answer.
      tellIfMemberStays(
        () => setTimeout(() => setAlerts((old) => [...old, alert])), // it may be asked for while views are being drawn
        () => leaveUnanswered(options),
      );
    },
    removeAlert: (id: string) => setAlerts((old) => old.filter((alert) => alert.id !== id)),
  }));

  // Published again whenever the list changes, to keep the snapshot current. After an unmount the
  // reference is null, so later requests fail in getHost instead of reaching a host that draws
  // nothing.
  useEffect(() => {
    alertDialogContextValueRef.current = { ...host, alerts };
    return () => {
      alertDialogContextValueRef.current = null;
    };
  }, [host, alerts]);

  // Keyed by id, so a dialog keeps its state when another one leaves the list.
  return alerts.map((alertInfo) => {
    const { id, type } = alertInfo;
    if (type === 'info')
      return <InfoAlertDialogAlertItem alertInfo={alertInfo} key={id} removeAlert={host.removeAlert} />;
    if (type === 'confirm')
      return <ConfirmDialogAlertItem alertInfo={alertInfo} key={id} removeAlert={host.removeAlert} />;
    throw new InvariantError(`Invalid alert type: ${String(type)}`);
  });
}

interface AlertItemProps {
  readonly alertInfo: AlertInfo;
  readonly removeAlert: (id: string) => void;
}

function InfoAlertDialogAlertItem({ alertInfo, removeAlert }: AlertItemProps) {
  const currentTheme = useTheme().theme;
  // The props allow either kind of entry; this check narrows the type, so that the fields below
  // are known to be those of an alert.
  if (alertInfo.type !== 'info')
    throw new InvariantError(`Wrong alert type for info dialog: ${alertInfo.type}`);
  // The host's own fields are taken out here, so that only what AlertDialog understands is passed
  // on. The current theme steps in if the entry has none.
  const { type: _type, id, theme = currentTheme, onDone, resultCallback, ...dialogProps } = alertInfo;

  return (
    <ThemeProvider type={theme}>
      <AlertDialog
        {...dialogProps}
        onDone={(result) => {
          // The entry is removed before the promise resolves, so whoever awaits it can ask the
          // next question without this one in the list.
          onDone?.(result);
          removeAlert(id);
          resultCallback(result);
        }}
      />
    </ThemeProvider>
  );
}

function ConfirmDialogAlertItem({ alertInfo, removeAlert }: AlertItemProps) {
  const currentTheme = useTheme().theme;
  if (alertInfo.type !== 'confirm')
    throw new InvariantError(`Wrong alert type for confirm dialog: ${alertInfo.type}`);
  const { type: _type, id, theme = currentTheme, ...options } = alertInfo;
  const { onConfirm, onCancel, resultCallback, ...dialogProps } = options;

  return (
    <ThemeProvider type={theme}>
      <ConfirmDialog
        {...dialogProps}
        onCancel={() => {
          // onCancel still runs before the code that awaits the promise, because that code
          // continues only after this handler has returned.
          removeAlert(id);
          resultCallback(false);
          onCancel?.();
        }}
        onConfirm={async () => {
          // The dialog stays and the promise waits until the action is done. If the action fails,
          // neither of the next two lines runs: the entry stays, and the rejection goes to
          // ConfirmDialog.
          await onConfirm?.();
          removeAlert(id);
          resultCallback(true);
        }}
      />
    </ThemeProvider>
  );
}
