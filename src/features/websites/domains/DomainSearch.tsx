import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { useFetcher } from '@/core/requests/useFetcher';
import { t } from '@/core/texts/translations';
import type { Profile } from '@/domain/profile/profile';
import { getContactRoute } from '@/navigation/routeHelpers';
import { useAppInsets } from '@/platform/safeArea';
import { SearchInput } from '@/ui/controls/SearchInput';
import { Spinner2 } from '@/ui/controls/Spinner2';
import { ContentModalScrollView } from '@/ui/dialogs/ContentModal';
import { CheckThinIcon } from '@/ui/icons/CheckThinIcon';
import { ChevronRightIcon } from '@/ui/icons/ChevronRightIcon';
import { ErrorFilledIcon } from '@/ui/icons/ErrorFilledIcon';
import { XThinIcon } from '@/ui/icons/XThinIcon';
import { TextLink } from '@/ui/navigation/Link';
import { Alert } from '@/ui/theme/Alert';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';
import { useIsTight } from '@/ui/theme/useTextScale';

import { scoreDomain } from './scoreDomain';
import { type DomainSearchResult, fetchDomainSearch } from './websiteDomainApi';

interface DomainSearchProps {
  readonly initialSearch: string;
  readonly profile: Profile;
  readonly onSelect: (domain: string) => void;
}

/** Looks for domains that are free; those that suit the member best come first. */
export function DomainSearch({ initialSearch, profile, onSelect }: DomainSearchProps) {
  const { colors } = useTheme();
  const { bottom } = useAppInsets();
  const [text, setText] = useState(initialSearch);
  const [search, setSearch] = useState(initialSearch);
  const { req, refresh } = useFetcher(fetchDomainSearch, { search }, { enabled: search !== '' });

  const startSearch = () => {
    if (!text.trim()) return;
    if (text === search) void refresh();
    setSearch(text);
  };

  return (
    <View style={styles.content}>
      <View style={styles.head}>
        <Text accessibilityRole="header" center size={22} weight={700}>
          {t('domainSearch')}
        </Text>
        <Text center color={colors.semiMuted} lineHeight={1.4} size={14}>
          {t('domainSearchChoose')}{' '}
          <TextLink
            {...getContactRoute({ subject: 'Help with Domain', path: null })}
            color={colors.fg}
            textDecoration="underline"
          >
            {t('askForHelp')}
          </TextLink>
          .
        </Text>
        <SearchInput
          accessibilityLabel={t('domainSearch')}
          onChange={setText}
          onSubmitEditing={startSearch}
          placeholder={t('searchForYourDomain')}
          value={text}
        />
      </View>
      <ContentModalScrollView
        contentContainerStyle={{ paddingBottom: bottom + 20 }}
        keyboardShouldPersistTaps="handled"
        style={styles.results}
      >
        <DomainResults {...req} onSelect={onSelect} profile={profile} />
      </ContentModalScrollView>
    </View>
  );
}

interface DomainResultsProps extends Pick<DomainSearchProps, 'profile' | 'onSelect'> {
  readonly data: readonly DomainSearchResult[] | null;
  readonly error: Error | null;
  readonly loading: boolean;
}

function DomainResults({ data, error, loading, profile, onSelect }: DomainResultsProps) {
  const { colors } = useTheme();
  if (error) {
    return (
      <Alert says={t('oopsError')} style={styles.notice}>
        <ErrorFilledIcon color={colors.fg} size={18} />
        <Text size={15} style={styles.name}>
          {t('oopsError')}
        </Text>
      </Alert>
    );
  }
  if (!data?.length) {
    return loading ? (
      <View style={styles.notice}>
        <Spinner2 />
      </View>
    ) : null;
  }
  const getScore = ({ domain }: DomainSearchResult) => scoreDomain(domain, profile);
  return [...data]
    .sort((a, b) => getScore(b) - getScore(a))
    .map((result) => <DomainRow key={result.domain} onSelect={onSelect} {...result} />);
}

interface DomainRowProps extends DomainSearchResult {
  readonly onSelect: (domain: string) => void;
}

function DomainRow({ domain, status, onSelect }: DomainRowProps) {
  const { colors } = useTheme();
  const isTight = useIsTight(); // the end of the domain matters more than words
  const isAvailable = status === 'available';
  const Icon = isAvailable ? CheckThinIcon : XThinIcon;

  return (
    <Pressable
      accessibilityRole={isAvailable ? 'button' : undefined}
      disabled={!isAvailable}
      onPress={() => onSelect(domain)}
      style={({ pressed }) => [styles.row, { borderColor: colors.divider }, pressed && styles.pressed]}
    >
      <Icon color={isAvailable ? colors.successText2 : colors.muted} size={16} />
      <Text
        color={isAvailable ? colors.fg : colors.mutedText}
        numberOfLines={1}
        size={16}
        style={styles.name}
        weight={isAvailable ? 600 : 400}
      >
        {domain}
      </Text>
      {isAvailable ? (
        <>
          {isTight ? null : (
            <Text color={colors.accent} weight={600}>
              {t('getIt')}
            </Text>
          )}
          <ChevronRightIcon color={colors.accent} size={14} />
        </>
      ) : (
        <View style={[styles.badge, { backgroundColor: colors.panel2 }]}>
          <Text color={colors.semiMuted} size={12}>
            {t('taken')}
          </Text>
        </View>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  content: { flex: 1, width: '100%', maxWidth: 500, alignSelf: 'center' },
  head: { gap: 12, padding: 20 },
  results: { flex: 1 },
  notice: { flexDirection: 'row', justifyContent: 'center', gap: 8, padding: 30 },
  row: {
    minHeight: 50,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    marginHorizontal: 20,
    borderBottomWidth: 1,
  },
  pressed: { opacity: 0.6 },
  name: { flexShrink: 1, flexGrow: 1 },
  badge: { paddingVertical: 3, paddingHorizontal: 8, borderRadius: 10 },
});
