import type { ReactElement } from 'react';

import { createUrlRegex } from '@/core/texts/createUrlRegex';
import { matchAll } from '@/core/texts/strings';
import type { TextStyleProps } from '@/ui/theme/Text';

import { ExternalTextLink } from './ExternalTextLink';
import { isPelgraEmbedUrl, normalizeUrl } from './pelgraAddresses';
import { PelgraLinkEmbed } from './PelgraLinkEmbed';

const ADDRESS = createUrlRegex();

interface TextContentOptions {
  readonly body: string;
  /** The style of the text, which its links share. */
  readonly textProps?: TextStyleProps;
  readonly allowEmbeds?: boolean;
  readonly trim?: boolean;
}

interface TextContentWithEmbeds {
  readonly textNodes: readonly (string | ReactElement)[];
  /** Cards for links into the service at the very start and the very end of the text. */
  readonly beforeEmbed: ReactElement | null;
  readonly afterEmbed: ReactElement | null;
}

/** Turns the addresses in a text into links, and those of the service's own pages around it into cards. */
export function getTextContentWithEmbeds(options: TextContentOptions): TextContentWithEmbeds {
  const { textProps, allowEmbeds, trim } = options;
  const text = trim ? options.body.trim() : options.body;
  const textNodes: (string | ReactElement)[] = [];
  let beforeEmbed: ReactElement | null = null;
  let afterEmbed: ReactElement | null = null;
  let position = 0;
  const addText = (piece: string) => {
    if (piece) textNodes.push(piece);
  };

  for (const { 0: match, index: start = 0 } of matchAll(text, ADDRESS)) {
    const found = withoutEndMarks(match);
    const end = start + found.length;
    const url = normalizeUrl(found);
    const isEmbed = Boolean(allowEmbeds) && isPelgraEmbedUrl(url);
    const isLast = end === text.length;

    const before = text.slice(position, start);
    addText(trim && isEmbed && isLast ? before.trimEnd() : before);
    position = end;

    if (isEmbed && start === 0) {
      beforeEmbed = <PelgraLinkEmbed key={url} url={url} />;
      if (trim) position = text.length - text.slice(end).trimStart().length;
    } else if (isEmbed && isLast) {
      afterEmbed = <PelgraLinkEmbed key={url} url={url} />;
    } else {
      textNodes.push(
        <ExternalTextLink {...textProps} key={start} textDecoration="underline" url={url}>
          {found}
        </ExternalTextLink>,
      );
    }
  }
  addText(text.slice(position));
  return { textNodes, beforeEmbed, afterEmbed };
}

/** The last ones end Arabic and Hindi sentences. */
const END_MARKS = ".,;:!?'،؛؟।";

/** What ends the sentence is no part of the address, nor is a bracket that was opened before it. */
function withoutEndMarks(address: string): string {
  let { length } = address;
  let unopened = address.split(')').length - address.split('(').length;
  for (; length > 1; length -= 1) {
    const last = address[length - 1]!;
    if (last === ')' && unopened > 0) unopened -= 1;
    else if (!END_MARKS.includes(last)) break;
  }
  return address.slice(0, length);
}
