import { useState } from 'react';
import { View } from 'react-native';

import { useApiClient } from '@/core/AppContext';
import { changeStored } from '@/core/requests/changeStored';
import { useSubmitRequest } from '@/core/requests/useSubmitRequest';
import { t } from '@/core/texts/translations';
import { CheckboxWithLabel } from '@/ui/controls/Checkbox';
import { DateSelectInput } from '@/ui/controls/DateSelect';
import { type DateText, normalizeDate } from '@/ui/controls/dateText';
import { Field } from '@/ui/controls/Field';
import { Textarea } from '@/ui/controls/Textarea';
import { FormModal } from '@/ui/dialogs/FormModal';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { addOnce } from '../../kit/addOnce';
import { describeEdit } from './CallForWorkSponsoredListingDisplay';
import { formatEasternTime, getEasternDay, getNextDay, parseDateEST } from './easternTime';
import {
  addSponsoredListing,
  type CallForWorkSponsoredListing,
  editSponsoredListing,
  fetchSponsoredListingsForCallForWork,
  type SponsoredListingChanges,
} from './sponsoredListingApi';

interface SponsoredListingEditModalProps {
  /** Null adds one. */
  readonly listing: CallForWorkSponsoredListing | null;
  readonly callForWorkId: number;
  readonly onSave: (listing: CallForWorkSponsoredListing) => void;
  readonly onClose: () => void;
}

const DAY = 86_400_000;

/** The days of a listing, in the time of New York, and a note about it. */
export function CallForWorkSponsoredListingEditModal(props: SponsoredListingEditModalProps) {
  const { listing, callForWorkId, onSave, onClose } = props;
  const apiClient = useApiClient();
  const { colors } = useTheme();
  const [submitState, send] = useSubmitRequest();
  const [errors, setErrors] = useState({ start: false, end: false });
  const dates = useListingDates(listing);
  const { startsAt, startDay, endDay } = dates;

  /** A time that staff left alone stays as it is by now: their days know no hours. */
  const edit = (
    { id: listingId, ...before }: CallForWorkSponsoredListing,
    changed: SponsoredListingChanges,
  ) =>
    changeStored(
      `sponsored-call/${callForWorkId}`,
      () => fetchSponsoredListingsForCallForWork(apiClient, { callForWorkId, includeExpired: true }),
      (listings) => {
        const stored = listings.find(({ id }) => id === listingId) ?? before;
        const note = changed.note === (before.note ?? undefined) ? stored.note : changed.note;
        return editSponsoredListing(apiClient, {
          listingId,
          ...changed,
          ...(startsAt === null &&
            startDay === getEasternDay(before.startDate) && {
              startDate: stored.startDate,
              useDefaultStartTime: false,
            }),
          ...(endDay === getEasternDay(before.endDate) && {
            endDate: stored.endDate,
            useDefaultEndTime: false,
          }),
          note: note ?? undefined,
        });
      },
    );

  const save = ({ note }: { readonly note?: string | null }) => {
    const missing = { start: startsAt === null && !startDay, end: !endDay };
    setErrors(missing);
    if (missing.start || missing.end || !endDay) return missing;

    const changes = {
      startDate: startsAt ?? parseDateEST(startDay!),
      endDate: parseDateEST(endDay),
      useDefaultStartTime: startsAt === null,
      useDefaultEndTime: true,
      ...(note && { note }),
    };
    return send(async () =>
      onSave(
        await (listing
          ? edit(listing, changes)
          : addOnce(`sponsored-call/${callForWorkId}`, {
              fetchList: () =>
                fetchSponsoredListingsForCallForWork(apiClient, { callForWorkId, includeExpired: true }),
              isSame: ({ startDate, endDate }) =>
                isSameEasternDay(startDate, changes.startDate) && isSameEasternDay(endDate, changes.endDate),
              add: () => addSponsoredListing(apiClient, { callForWorkId, ...changes }),
            })),
      ),
    );
  };

  return (
    <FormModal<{ readonly note?: string | null }>
      defaultValues={{ note: listing?.note }}
      onClose={onClose}
      onSubmit={save}
      submitLabel={t(listing ? 'save' : 'add')}
      submitState={submitState}
      title={t(listing ? 'editSponsoredListing' : 'addSponsoredListing')}
      unsentAs={`sponsored-call/${callForWorkId}/${listing?.id ?? 'new'}`}
    >
      {listing?.active ? (
        <Text color={colors.warningBg} style={{ marginBottom: 10 }}>
          {t('listingIsActive')}
        </Text>
      ) : null}
      {listing?.dateUpdated && listing.updatedBy ? (
        <Text color={colors.mutedText} size={13} style={{ marginBottom: 15 }}>
          {describeEdit(listing.updatedBy.fullName, listing.dateUpdated)}
        </Text>
      ) : null}
      <Field
        label={
          startsAt === null ? t('listingStart') : t('listingStartNow', { time: formatEasternTime(startsAt) })
        }
      >
        <View style={{ gap: 15 }}>
          <CheckboxWithLabel checked={startsAt !== null} onChange={dates.startNow}>
            {t('startImmediately')}
          </CheckboxWithLabel>
          {startsAt === null ? (
            <DateSelectInput error={errors.start} onValueChange={dates.changeStart} value={startDay} />
          ) : null}
        </View>
      </Field>
      <Field label={t('listingEnd')}>
        <DateSelectInput error={errors.end} onValueChange={dates.changeEnd} value={endDay} />
      </Field>
      <View style={{ marginTop: 15 }}>
        <Field label={t('note')}>
          <Textarea minHeight={100} name="note" placeholder={t('listingNotePlaceholder')} />
        </Field>
      </View>
    </FormModal>
  );
}

const isSameEasternDay = (a: number, b: number) => getEasternDay(a) === getEasternDay(b);

/** A listing ends the day after it starts, until staff choose another end. */
function useListingDates(listing: CallForWorkSponsoredListing | null) {
  const [startsAt, setStartsAt] = useState<number | null>(null);
  const [startDay, setStartDay] = useState<DateText | null>(() =>
    listing ? getEasternDay(listing.startDate) : normalizeDate(Date.now()),
  );
  const [endDay, setEndDay] = useState<DateText | null>(() =>
    listing ? getEasternDay(listing.endDate) : normalizeDate(Date.now() + DAY),
  );

  return {
    /** Null leaves it to the chosen day. */
    startsAt,
    startDay,
    endDay,
    startNow: (isNow: boolean) => {
      const now = Date.now();
      setStartsAt(isNow ? now : null);
      if (isNow) setEndDay(normalizeDate(now + DAY));
    },
    changeStart: (day: DateText | null) => {
      setStartDay(day);
      if (day) setEndDay(getNextDay(day));
    },
    changeEnd: (day: DateText | null) => setEndDay(day),
  };
}
