import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { ApiClient } from '@/core/api/ApiClient';
import type { Profile } from '@/domain/profile/profile';
import type { Work } from '@/domain/works/work';
import { WorkFeedModal } from '@/features/feed/WorkFeedModal';
import { ProfileCardWithWork } from '@/features/network/people/ProfileCardWithWork';
import { WorkProfileCard } from '@/features/network/people/WorkProfileCard';
import { ContentCategoryFilterPill } from '@/features/photos/genres/ContentCategoryFilterPill';
import { ContentCategoryFollowBanner } from '@/features/photos/genres/ContentCategoryFollowBanner';
import { EditableWorkContentCategories } from '@/features/photos/genres/EditableWorkContentCategories';
import { WorkFeedHorizontal } from '@/features/photos/rows/WorkFeedHorizontal';
import { WorkFeedItem } from '@/features/photos/WorkFeedItem';
import { SimpleButton } from '@/ui/controls/SimpleButton';

import { Example } from './Example';
import { Sample } from './Sample';
import { fetchMembers, fetchWorks } from './samples';

/** What a tile shows beside its picture. */
const TILES: Readonly<Record<string, Partial<Work>>> = {
  loved: { loved: true },
  'not loved': { loved: false },
  private: { isPrivate: true },
  sensitive: { hasSensitiveContent: true },
  blocked: { blockStatus: 'blockedByViewer' },
  deleted: { deletedDate: 1 },
};

export function Works() {
  return (
    <Sample load={fetchSamples}>
      {({ works, members }) => <WorkExamples members={members} works={works} />}
    </Sample>
  );
}

async function fetchSamples(apiClient: ApiClient) {
  const [works, members] = await Promise.all([fetchWorks(apiClient), fetchMembers(apiClient)]);
  return { works, members };
}

interface WorkExamplesProps {
  readonly works: readonly Work[];
  readonly members: readonly Profile[];
}

function WorkExamples({ works, members }: WorkExamplesProps) {
  const row = { workHeight: 150, bookendBorderRadius: 10, showPublicationCredit: false };
  return (
    <View style={styles.page}>
      <View style={styles.tiles}>
        {Object.entries(TILES).map(([name, state], index) => (
          <Example key={name} name={name}>
            <WorkFeedItem
              height={150}
              isModerator={index === 0}
              onToggleLove={() => {}}
              width={110}
              work={{ ...works[index]!, slug: name, ...state }}
            />
          </Example>
        ))}
      </View>
      <Example name="a row">
        <WorkFeedHorizontal {...row} onShowMore={() => {}} works={works} />
      </Example>
      <Example name="few works, in the middle">
        <WorkFeedHorizontal {...row} align="center" works={works.slice(0, 2)} />
      </Example>
      <Example name="no works">
        <WorkFeedHorizontal {...row} isPublicWork works={[]} />
      </Example>
      <Example name="a row that failed">
        <WorkFeedHorizontal {...row} error={new Error('Offline')} works={works} />
      </Example>
      <Example name="members with their works">
        <View style={styles.list}>
          {members.slice(0, 4).map((member) => (
            <ProfileCardWithWork followed={false} key={member.slug} onFollow={() => {}} profile={member} />
          ))}
        </View>
      </Example>
      <Example inRow name="a work that stands for somebody">
        {members.slice(0, 3).map((member, index) => (
          <WorkProfileCard
            borderRadius={10}
            key={member.slug}
            profile={member}
            work={works[index] ?? null}
            workHeight={150}
            workWidth={110}
          />
        ))}
      </Example>
      <WorksInSheet />
      <Genres />
    </View>
  );
}

function WorksInSheet() {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <Example name="works in a sheet">
      <SimpleButton onPress={() => setIsOpen(true)} style="outline">
        Private photos
      </SimpleButton>
      {isOpen ? (
        <WorkFeedModal collectionId="profile/mirelapetrosian/private" onClose={() => setIsOpen(false)} />
      ) : null}
    </Example>
  );
}

function Genres() {
  const [genres, setGenres] = useState<{ slugs: readonly string[]; primary: string | null }>({
    slugs: ['global-feed', 'medium-format'],
    primary: null,
  });
  return (
    <>
      <Example inRow name="genres">
        <ContentCategoryFilterPill showEmoji slug="fashion" />
        <ContentCategoryFilterPill active slug="teen-and-kids-fashion" />
        <ContentCategoryFilterPill showDropdownArrow slug="medium-format" />
      </Example>
      <ContentCategoryFollowBanner onDone={() => {}} type="primary" />
      <ContentCategoryFollowBanner onDone={() => {}} type="secondary" />
      <Example name="the genres of a work">
        <EditableWorkContentCategories
          aggContentCategories={{ primary: [], secondary: [] }}
          classificationProbabilities={[{ slug: 'street', probability: 0.7 }]}
          contextualContentCategorySlug={null}
          forProfileSlug="mirelapetrosian"
          onChange={(slugs, primary) => setGenres({ slugs, primary })}
          primarySlug={genres.primary}
          slugs={genres.slugs}
          workImageInfo={{ uuid: 'a', extension: 'jpg', width: 3, height: 4 }}
        />
      </Example>
      <View style={styles.end} />
    </>
  );
}

const styles = StyleSheet.create({
  page: { gap: 24 },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  list: { gap: 14 },
  end: { height: 250 }, // the menus open downwards
});
