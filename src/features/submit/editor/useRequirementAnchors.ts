import { type RefObject, useRef } from 'react';
import type { View } from 'react-native';

import { isReducedMotion } from '@/platform/motion';
import type { ScrollHandle } from '@/ui/scrolling/ScrollContext';

import type { RequirementKey } from './SubmissionChecklist';

/** Where a section comes to rest that a press on the checklist leads to. */
const ANCHOR_TOP = 100;

/** Marks the sections of the editor, and leads from a line of the checklist to the one where it is done. */
export function useRequirementAnchors() {
  const scrollRef = useRef<ScrollHandle>(null);
  const optionRef = useRef<View>(null);
  const worksRef = useRef<View>(null);
  const infoRef = useRef<View>(null);
  const creditsRef = useRef<View>(null);
  const anchors: { readonly [Key in RequirementKey]: RefObject<View | null> } = {
    pricingOptionSelected: optionRef,
    imageCount: worksRef,
    wardrobeCredits: worksRef,
    title: infoRef,
    copyright: infoRef,
    creditsVerified: creditsRef,
  };

  const scrollToRequirement = (key: RequirementKey) => {
    const node = anchors[key].current;
    if (!node) return;
    scrollRef.current?.scrollToNode(node, {
      animated: !isReducedMotion(),
      topOffset: -ANCHOR_TOP,
      verticalOnly: true,
    });
  };

  return { scrollRef, optionRef, worksRef, infoRef, creditsRef, scrollToRequirement };
}
