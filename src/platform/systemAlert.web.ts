export function systemAlert(title: string, message: string) {
  window.alert(`${title}\n\n${message}`);
}
