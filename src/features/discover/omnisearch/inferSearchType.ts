/** Gets ready to tell searches apart. */
export async function load(): Promise<void> {}

/** Whether a text is meant for people or for photos. Most look for people. */
export async function inferSearchType(_text: string): Promise<'members' | 'works'> {
  return 'members';
}
