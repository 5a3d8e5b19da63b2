import isDeepEqual from 'fast-deep-equal';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { followStored } from '@/core/requests/followStored';
import { getChanges } from '@/core/requests/getChanges';
import type { JobPost } from '@/domain/jobs/jobPost';
import { getJobPostUpdateValues } from '@/features/jobs/jobPostUpdateValues';
import { useRefocused } from '@/navigation/focus';
import { keepChanges } from '@/ui/controls/unsentChanges';
import { useAppStateReactivateListener } from '@/ui/loading/useAppStateReactivateListener';

import { getUnsentField } from '../steps/getUnsentField';
import { type EditPostValues, getEditPostValues } from './editPostValues';

/** Each of these is one answer: an amount that was typed here means nothing in a currency that was chosen elsewhere. */
const ANSWERS: readonly (readonly (keyof EditPostValues)[])[] = [
  ['isPaid', 'rateType', 'currencyCode', 'amount'],
  ['city', 'radiusMiles', 'isCountryOnly'],
];

/**
 * The post as its form was filled with it, and a key for the form. Whoever comes back finds what was changed elsewhere, with
 * their own unsent changes on top; while they write, nothing changes under their hands.
 */
export function useEditedPost(latest: JobPost, posterCity: unknown) {
  const [{ jobPost, formKey }, setState] = useState({ jobPost: latest, formKey: 0 });
  /** Null without any changes. */
  const valuesRef = useRef<EditPostValues | null>(null);
  const isBusyRef = useRef(false);

  const startAnew = () => {
    const before = getEditPostValues(jobPost, posterCity);
    const stored = getEditPostValues(latest, posterCity);
    const shown = valuesRef.current ?? before;
    const values = {
      ...stored,
      ...getChanges(before, shown, ANSWERS),
      looks: followStored(shown.looks, before.looks, stored.looks), // nine answers in one field
    };
    keepChanges(getUnsentField(latest.slug, 'form'), { ...stored }, { ...values });
    valuesRef.current = null; // the new form tells of them
    setState({ jobPost: latest, formKey: formKey + 1 });
  };
  const follow = useEffectEvent(() => {
    if (!isBusyRef.current && !isDeepEqual(getFormPart(jobPost), getFormPart(latest))) startAnew();
  });
  useEffect(() => follow(), [latest]);
  useRefocused(() => {
    isBusyRef.current = false;
    startAnew();
  });
  useAppStateReactivateListener(() => {
    isBusyRef.current = false; // the post is on its way
  });

  return {
    jobPost,
    formKey,
    noteChange(values: EditPostValues, isRestored = false) {
      valuesRef.current = values;
      if (!isRestored) isBusyRef.current = true;
    },
    noteSending() {
      isBusyRef.current = true;
    },
    /** The post has the changes, or nobody wants them any more. */
    forgetChanges() {
      valuesRef.current = null;
    },
  };
}

const getFormPart = (post: JobPost) => [
  getJobPostUpdateValues(post, {}),
  post.contentCategorySlugs,
  post.status,
];
