/*
 * Gives the home list its ref and tells whether the scroll to today's snapshot has been made. The
 * ref must be attached to the list, as both ways of scrolling go through it.
 */
import { useIsFocused, useScrollToTop } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { HomeHooks } from '#/features/home/HomeHooks';
import type { HomeSection } from '#/features/home/list/HomeSections';
import type { ListHandle } from '#/ui/lists/List';

/** The list scrolls to its top when its tab is pressed, and once to today's snapshot for the hint about tasks. */
export function useSectionListRef(sections: readonly HomeSection[]) {
  const list = useRef<ListHandle>(null);
  // The handle is read at the moment of the press, since the list is not yet mounted when this
  // object is made.
  useScrollToTop(useRef({ scrollToTop: () => list.current?.scrollToTop() }));

  const [scrolledToTodaySnapshot, setScrolled] = useState(false);
  const isFocused = useIsFocused();
  const isDue = HomeHooks.useShouldShowTasksInstruction() && isFocused && !scrolledToTodaySnapshot;
  useEffect(() => {
    const section = sections.find(({ sectionData }) => sectionData === 'TodaySnapshot');
    if (!isDue || !section?.data.length) return undefined;
    // Losing focus or getting new sections within the 500 ms cancels the timer, and the wait
    // starts over when due. Setting the flag ends it for this mount.
    const timer = setTimeout(() => {
      list.current?.scrollToSection('TodaySnapshot');
      setScrolled(true);
    }, 500);
    return () => clearTimeout(timer);
  }, [isDue, sections]);

  return [list, scrolledToTodaySnapshot] as const;
}
