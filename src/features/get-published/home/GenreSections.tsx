import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';

import type { SubmissionCategory } from '@/domain/calls/submissionCategory';

import { GetPublishedSponsoredOrgWithCalls } from '../sponsored/GetPublishedSponsoredOrgWithCalls';
import { GetPublishedGenreSection } from './GetPublishedGenreSection';
import type { SectionProps } from './SectionProps';

interface GenreSectionsProps extends SectionProps {
  readonly genres: readonly { readonly value: string }[];
  readonly sponsored: readonly SubmissionCategory[];
}

/** The calls of each genre, with sponsored publishers between them. */
export function GenreSections({ genres, sponsored, ...sectionProps }: GenreSectionsProps) {
  return genres.map(({ value: genre }, position) => {
    const slot = getSponsoredSlot(position);
    const call = slot === null ? undefined : sponsored[slot];
    const publisher = call ? (
      <View style={styles.section}>
        <GetPublishedSponsoredOrgWithCalls call={call} {...sectionProps} />
      </View>
    ) : null;
    return (
      <Fragment key={genre}>
        {position === 0 ? publisher : null}
        <View style={styles.section}>
          <GetPublishedGenreSection genre={genre} {...sectionProps} />
        </View>
        {position === 0 ? null : publisher}
      </Fragment>
    );
  });
}

/** Genres 0, 1, 3, 5 and so on have a sponsored publisher beside them. */
function getSponsoredSlot(position: number): number | null {
  if (position === 0) return 0;
  return position % 2 === 1 ? (position + 1) / 2 : null;
}

const styles = StyleSheet.create({ section: { paddingBottom: 50 } });
