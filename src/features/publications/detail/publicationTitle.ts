/** A title in the lines of a cover: "Issue 12 | Summer - Vol 3 (Print)" stands in four. */
export function breakPublicationTitle(title: string): string {
  const parts = title.split(/(?<![|-])[|-]+\s+/);
  const lines = parts.map((part, index) => (index < parts.length - 1 ? part.trimEnd() : part));
  return lines.join('\n').replace(/(?<!\s)\s+(\([^()]*\))$/, '\n$1');
}
