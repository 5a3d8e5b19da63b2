export async function copyText(text: string): Promise<boolean> {
  try {
    await navigator.clipboard.writeText(text);
    return true;
  } catch {
    return false;
  }
}

export function readCopiedText(): Promise<string> {
  return navigator.clipboard.readText();
}
