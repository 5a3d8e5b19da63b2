/** What a person looks like in pictures, so that portraits and works show the same kind of face. */
export interface Look {
  readonly tone: 'pale' | 'tan' | 'dark';
  readonly masculine: boolean;
}
