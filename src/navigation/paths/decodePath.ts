/** What a path, or a part of one, says. One that was never encoded stays as it is: it may hold a lone "%". */
export function decodePath(path: string): string {
  try {
    return decodeURIComponent(path);
  } catch {
    return path;
  }
}
