import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { LoadingContent } from '@/ui/loading/LoadingContent';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

export interface PeopleSectionHeading {
  readonly icon: ReactNode;
  readonly title: string;
  readonly paddingLeft: number;
}

interface PeopleSectionProps<Person> extends PeopleSectionHeading {
  readonly req: {
    readonly data: readonly Person[] | null;
    readonly error: Error | null;
    readonly refresh: () => unknown;
  };
  /** Keeps the room of those who are still to come. */
  readonly height?: number;
  readonly children: (people: readonly Person[]) => ReactNode;
}

/** People to follow under a heading, which goes when there are none. Those that could not be had can be asked for again. */
export function PeopleSection<Person>(props: PeopleSectionProps<Person>) {
  const { icon, title, paddingLeft, req, height, children } = props;
  const { data, error, refresh } = req;
  const { colors } = useTheme();
  if (data?.length === 0) return null;

  return (
    <>
      <View style={[styles.title, { paddingHorizontal: paddingLeft }]}>
        {icon}
        <Text accessibilityRole="header" color={colors.fg} size={18} weight={600}>
          {title}
        </Text>
      </View>
      <View style={{ minHeight: height }}>
        <LoadingContent placeholder={null} req={{ data, error: data ? null : error, refresh }}>
          {children}
        </LoadingContent>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  title: { flexDirection: 'row', alignItems: 'center', gap: 6, paddingBottom: 15 },
});
