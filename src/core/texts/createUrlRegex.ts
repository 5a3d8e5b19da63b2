const LETTER = String.raw`a-z\u00a1-\uffff`;
const LABEL = String.raw`[${LETTER}\d]+(?:-+[${LETTER}\d]+)*`;
const HOST = String.raw`(?:localhost|${LABEL}(?:\.${LABEL})*\.[${LETTER}]{2,15}\.?)`;
/** A host with the port and the path that follow it. */
const ADDRESS = String.raw`${HOST}(?::\d{2,5})?(?:[/?#][^\s"]*)?`;

const WORD_START = String.raw`(?<!\S)`;
const SCHEME_START = '(?<![a-z])';
const HOST_START = String.raw`(?:(?=[${LETTER}\d])(?<![${LETTER}\d]|[${LETTER}\d]\.|[${LETTER}\d]-+)|(?=localhost))`;

const URL_PATTERN = [
  String.raw`${WORD_START}\S+@${ADDRESS}`,
  String.raw`(?:${SCHEME_START}[a-z]+:)?//${ADDRESS}`,
  `${HOST_START}${ADDRESS}`,
].join('|');

/**
 * Finds web and e-mail addresses; a scheme is not needed. Members write the texts, so no text may take long: an address
 * is tried only where a word, a scheme or a host begins.
 */
export function createUrlRegex(): RegExp {
  return new RegExp(URL_PATTERN, 'gi');
}
