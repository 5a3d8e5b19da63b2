import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { ApiClient } from '@/core/api/ApiClient';
import { useFetcher } from '@/core/requests/useFetcher';
import { useLoggedInSession } from '@/core/session/SessionProvider';
import { t } from '@/core/texts/translations';
import { getRegionCode } from '@/domain/places/citySearch';
import type { Profile } from '@/domain/profile/profile';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import type { Contact } from '../contactList';
import type { Invite } from '../invite';
import { fetchInvitesSentToContacts } from '../inviteApi';
import { buildInvitesByContactId } from '../invites/teamInviteRules';
import { ConnectContacts, type RenderContactsError } from './ConnectContacts';
import { fetchBestCandidatesForInviting, fetchUnclaimedCollabContacts } from './contactListApi';
import { dedupeAndMergeContactLists } from './dedupeAndMergeContactLists';
import { SearchableContactList } from './SearchableContactList';
import { useConnectContacts } from './useConnectContacts';

interface ContactInviteListProps {
  /** Who invites: the member, or an organisation that they represent. */
  readonly referringProfile: Profile;
  readonly renderError?: RenderContactsError;
  /** Called once for each person. */
  readonly onInviteSent?: () => void;
  readonly onConnectError?: (error: Error) => void;
}

/** The people of the member's contact book, to ask them to come. */
export function ContactInviteList(props: ContactInviteListProps) {
  const { referringProfile, renderError, onInviteSent, onConnectError } = props;
  const session = useLoggedInSession();
  const { isMobile } = useTheme();
  const forProfileSlug = session.profile.slug;
  const [bestCandidates, refreshCandidates] = useBestCandidatesForInviting({ forProfileSlug });
  const [collaborators, refreshCollaborators] = useUnclaimedCollabContacts({
    ownerProfileSlug: forProfileSlug,
    collabsOfProfileSlug: referringProfile.slug,
  });
  const invitesReq = useFetcher(fetchPastInvites, {
    inviteSenderSlug: referringProfile.slug,
    contactListCreatorSlug: forProfileSlug,
  }).req;
  const [sentTokens, setSentTokens] = useState<ReadonlyMap<number, string>>(new Map());
  const state = useConnectContacts({
    viewerSession: session,
    onConnectError,
    onConnectComplete() {
      void refreshCandidates();
      void refreshCollaborators();
    },
  });

  const pastInvites = invitesReq.data ?? (invitesReq.error ? new Map<number, Invite>() : null);
  const suggested = bestCandidates && collaborators && getSuggestedContacts(bestCandidates, collaborators);

  const recordInvite = ({ id }: Contact, token: string) => {
    if (sentTokens.has(id)) return;
    setSentTokens((sent) => new Map(sent).set(id, token));
    onInviteSent?.();
  };

  return (
    <ConnectContacts renderError={renderError} state={state}>
      {({ contacts, connectButtons }) => {
        if (!contacts) return connectButtons;
        if (contacts.length === 0) {
          return (
            <View style={styles.empty}>
              <Text center size={20}>
                {t('noContactsFound')}
              </Text>
              {connectButtons}
            </View>
          );
        }
        if (!pastInvites || !suggested) return null;
        // On a wide screen every invite is an e-mail.
        const canInvite = ({ emails }: Contact) => isMobile || emails.length > 0;
        return (
          <SearchableContactList
            allContacts={contacts.filter(canInvite)}
            invitesByContactId={new Map<number, Invite | string>([...pastInvites, ...sentTokens])}
            onInviteSent={recordInvite}
            referringProfile={referringProfile}
            regionCode={getRegionCode()}
            suggestedContacts={suggested.filter(canInvite)}
          />
        );
      }}
    </ConnectContacts>
  );
}

const fetchPastInvites = async (
  apiClient: ApiClient,
  params: Parameters<typeof fetchInvitesSentToContacts>[1],
) => buildInvitesByContactId(await fetchInvitesSentToContacts(apiClient, params));

/** Strangers whom many members know, the best known first; null while they load, nobody after a failure. */
export function useBestCandidatesForInviting(params: { readonly forProfileSlug: string }) {
  const { req, refresh } = useFetcher(fetchBestCandidatesForInviting, params);
  const contacts = req.data && sortBy([req.data], getConnectionsCount);
  return [contacts ?? (req.error ? [] : null), refresh] as const;
}

/** Contacts who worked with the profile and have no account, the closest first. */
export function useUnclaimedCollabContacts(params: {
  readonly ownerProfileSlug: string;
  readonly collabsOfProfileSlug: string;
}) {
  const { req, refresh } = useFetcher(fetchUnclaimedCollabContacts, params);
  const contacts = req.data && sortBy([req.data], getCollabCount);
  return [contacts ?? (req.error ? [] : null), refresh] as const;
}

function getSuggestedContacts(...lists: readonly (readonly Contact[])[]): Contact[] {
  return sortBy(lists, getCollabCount, getConnectionsCount);
}

const getCollabCount = ({ collaborator }: Contact) => collaborator?.count ?? 0;

const getConnectionsCount = ({ connectionsCount }: Contact) => connectionsCount ?? 0;

function sortBy(
  lists: readonly (readonly Contact[])[],
  ...ranks: readonly ((contact: Contact) => number)[]
): Contact[] {
  const merged = dedupeAndMergeContactLists(lists.map((contacts) => ({ contacts })));
  return merged.sort((a, b) => {
    const rank = ranks.find((getRank) => getRank(a) !== getRank(b));
    return rank ? rank(b) - rank(a) : 0;
  });
}

const styles = StyleSheet.create({ empty: { gap: 30 } });
