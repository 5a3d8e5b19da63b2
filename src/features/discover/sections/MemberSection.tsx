import type { ReactNode, RefObject } from 'react';
import { StyleSheet, View } from 'react-native';

import { leaveOutOwnAndBlocked } from '@/core/session/managedProfiles';
import { useSession } from '@/core/session/SessionProvider';
import type { ProfileWithWork } from '@/domain/profile/profileCollections';
import {
  FollowProfilesHorizontalList,
  type FollowProfilesHorizontalListProps,
  useFollowStripHeight,
} from '@/features/network/FollowProfilesHorizontalList';
import { LoadingContent } from '@/ui/loading/LoadingContent';
import { useTheme } from '@/ui/theme/themes';

/** What the page gives each section. */
export interface SectionProps {
  readonly refreshKey: string;
  readonly paddingLeft: number;
}

interface MemberSectionProps extends Omit<FollowProfilesHorizontalListProps, 'profilesWithWorks'> {
  /** What `useScrollViewObservedItem` gave. */
  readonly observed: { readonly isVisible: boolean; readonly viewRef: RefObject<View | null> };
  readonly title?: ReactNode;
  readonly workHeight: number;
  readonly req: { readonly data: readonly ProfileWithWork[] | null; readonly error: Error | null };
  readonly onRetry: () => unknown;
  /** Whether the viewer is among them, too, as in the network of a business of theirs. */
  readonly includesOwn?: boolean;
  /** Says nothing where there is nobody. */
  readonly isSilentWhenEmpty?: boolean;
}

/** Members to follow or to write to, side by side. Nothing of them is drawn before the section has been seen. */
export function MemberSection(props: MemberSectionProps) {
  const { observed, title, req, onRetry, includesOwn, isSilentWhenEmpty, ...stripProps } = props;
  const { isVisible, viewRef } = observed;
  const { isMobile } = useTheme();
  const session = useSession();
  const data = req.data && !includesOwn ? leaveOutOwnAndBlocked(session, req.data) : req.data;
  // What follows must not move when the members arrive.
  const minHeight = useFollowStripHeight(props.workHeight);
  return (
    <View collapsable={false} ref={viewRef} style={styles.section}>
      {title}
      <View style={{ minHeight }}>
        {isVisible ? (
          <LoadingContent onRetry={onRetry} req={{ ...req, data }} style={{ minHeight }}>
            {(members) =>
              members.length === 0 && isSilentWhenEmpty ? null : (
                <FollowProfilesHorizontalList
                  scrollStep={isMobile ? 320 : 640}
                  showMessageAfterFollow
                  {...stripProps}
                  profilesWithWorks={members}
                />
              )
            }
          </LoadingContent>
        ) : null}
      </View>
    </View>
  );
}

/** The cards of most sections, which are larger where there is room. */
export function useCardSize() {
  return useTheme().isMobile
    ? { workWidth: 145, workHeight: 196, scrollStep: 320 }
    : { workWidth: 186, workHeight: 250, scrollStep: 804 };
}

const styles = StyleSheet.create({ section: { gap: 15 } });
