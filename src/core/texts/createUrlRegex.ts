/** Letters of all scripts. Quotes, dashes, arrows and emojis lie between these ranges: none is part of an address. */
const LETTER = String.raw`a-z\u00c0-\u1fff\u3005\u3040-\ud7ff`;
const LABEL = String.raw`[${LETTER}\d]+(?:-+[${LETTER}\d]+)*`;
const HOST = String.raw`(?:localhost|${LABEL}(?:\.${LABEL})*\.[${LETTER}]{2,15}\.?)`;
/** A host with the port and the path that follow it. */
const PAGE = String.raw`${HOST}(?::\d{2,5})?(?:[/?#][!#-~${LETTER}]*)?`;

const MAILBOX = String.raw`(?<![${LETTER}\d_])[${LETTER}\d_][${LETTER}\d_.%+'-]{0,63}`;
const SCHEME_START = '(?<![a-z])';
/** No host begins within a name, such as "@ana_b.studio". */
const HOST_START = String.raw`(?:(?=[${LETTER}\d])(?<![${LETTER}\d_@]|[${LETTER}\d_]\.|[${LETTER}\d]-+)|(?=localhost))`;

const URL_PATTERN = [
  `${MAILBOX}@${HOST}`,
  String.raw`(?:${SCHEME_START}[a-z]+:)?//(?:[^\s/?#@]{1,63}@)?${PAGE}`,
  `${HOST_START}${PAGE}`,
].join('|');

/**
 * Finds web and e-mail addresses; a scheme is not needed. Members write the texts, so no text may take long: an address
 * is tried only where a word, a scheme or a host begins, and the letters are few ranges, as the phone's engine goes
 * through them one by one.
 */
export function createUrlRegex(): RegExp {
  return new RegExp(URL_PATTERN, 'gi');
}
