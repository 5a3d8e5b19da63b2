/** A title in the lines of a cover: "Issue 12 | Summer - Vol 3 (Print)" stands in four. */
export function breakPublicationTitle(title: string): string {
  return title.replace(/\s*[|-]+\s+/g, '\n').replace(/\s+(\([^()]*\))$/, '\n$1');
}
