import { useNavigation } from '@react-navigation/native';
import { type RefObject, useEffect, useRef } from 'react';
import type { FlatList } from 'react-native';
import type { ListingSection } from './listingDetailConfiguration';

/** The page is still settling when its listing arrives. */
const SETTLING_MS = 450;
const RETRY_MS = 150;
const MAX_RETRIES = 4;
/** Leaves the floating header clear. */
const HEADER_ROOM = 100;

type Focus = {
  list: RefObject<FlatList<ListingSection> | null>;
  sections: ListingSection[];
  /** The route's wish. It is granted once. */
  wanted?: string;
  isLoading: boolean;
};

const scrollTo = ({ current }: Focus['list'], index: number) =>
  current?.scrollToIndex({ index, viewOffset: HEADER_ROOM, animated: true });

/** Scrolls to a section when the route asks for it. Returns what the list calls when it can't reach a row yet. */
export function useSectionFocus({ list, sections, wanted, isLoading }: Focus) {
  const navigation = useNavigation();
  const lastFailure = useRef<{ section?: ListingSection; count: number }>(undefined);
  const retry = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(retry.current), []);

  const index = sections.indexOf(wanted as ListingSection);
  useEffect(() => {
    if (!wanted || isLoading) return;
    const grant = () => navigation.setParams({ focusListingSection: undefined } as never);
    if (index < 0) return grant();
    const timer = setTimeout(() => {
      scrollTo(list, index);
      grant();
    }, SETTLING_MS);
    return () => clearTimeout(timer);
  }, [wanted, isLoading, index, list, navigation]);

  return function retryScroll({ index }: { index: number }) {
    const section = sections[index];
    const count = lastFailure.current?.section === section ? (lastFailure.current?.count ?? 0) : 0;
    lastFailure.current = count < MAX_RETRIES ? { section, count: count + 1 } : undefined;
    if (!lastFailure.current) return;
    clearTimeout(retry.current);
    retry.current = setTimeout(() => scrollTo(list, index), RETRY_MS);
  };
}
