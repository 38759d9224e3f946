/*
 * Holds the text, the last term and the focus of the search bar, and shares them through a
 * context. Terms reach `onSearch` in two ways: typing goes through an effect with a delay, while
 * submitted and recent terms go through `searchNow` at once. Only submitted terms are stored and
 * reported.
 */
import { useEffect, useEffectEvent, useRef, useState, type ComponentRef, type ReactNode } from 'react';
import { EVENTS } from '@/analytics/events';
import { useFacebook } from '@/analytics/useFacebook';
import { cacheAccess } from '@/client/cache';
import { RECENT_SEARCHES } from '@/client/local/documents';
import { useCachedQuery } from '@/client/local/useCachedQuery';
import type { SearchInput, SearchInputProps } from '@/components/SearchInput/SearchInput';
import { requiredContext } from '@/utils/requiredContext';
import { withTerm } from './recentTerms';

export interface SearchBarProviderProps {
  onSearch: (term: string) => void;
  /** If above 0, typing searches too, after a pause of this many ms. */
  debounceTime?: number;
  initialSearch?: string;
  children: ReactNode;
}

interface SearchBarValue {
  search: string;
  isInputFocused: boolean;
  onToggleInputFocused: (isFocused: boolean) => void;
  onChangeSearch: (text: string) => void;
  onSubmitSearch: (term?: string) => void;
  onCancel: () => void;
  recentSearches: string[];
  onRecentSearchClick: (term: string) => void;
  inputRef: SearchInputProps['ref'];
}

const [SearchBarContext, useSearchBar] = requiredContext<SearchBarValue>('SearchBarProvider');
export { useSearchBar };

export function SearchBarProvider({
  onSearch,
  debounceTime = -1,
  initialSearch = '',
  children,
}: SearchBarProviderProps) {
  const { sendEvent, sendStandardEvent } = useFacebook();
  const recentSearches = useCachedQuery(RECENT_SEARCHES)?.searchTerms ?? [];
  const [search, setSearch] = useState(initialSearch);
  // What cancelling restores. Searches by typing leave it unchanged.
  const [lastTerm, setLastTerm] = useState(initialSearch);
  const [isTyped, setIsTyped] = useState(false);
  const [isInputFocused, setIsInputFocused] = useState(false);
  const inputRef = useRef<ComponentRef<typeof SearchInput>>(null);

  // Reads the latest text and `onSearch` when the timer fires. As a dependency of the effect, a
  // new `onSearch` function would restart the delay.
  const searchTyped = useEffectEvent(() => onSearch(search));
  useEffect(() => {
    if (!isTyped || debounceTime <= 0) return;
    const timer = setTimeout(searchTyped, debounceTime);
    return () => clearTimeout(timer);
  }, [search, isTyped, debounceTime]);

  const changeSearch = (text: string) => {
    setSearch(text);
    setIsTyped(true);
  };
  const searchNow = (term: string) => {
    setSearch(term);
    // Cancels a pending timer through the effect's cleanup, so the same term isn't searched a
    // second time.
    setIsTyped(false);
    setLastTerm(term);
    onSearch(term);
  };
  const blurInput = () => {
    setIsInputFocused(false);
    inputRef.current?.blur();
  };

  const value: SearchBarValue = {
    search,
    isInputFocused,
    onToggleInputFocused: setIsInputFocused,
    onChangeSearch: changeSearch,
    onSubmitSearch(given) {
      // A spoken term is passed in, while the keyboard's submit passes none and uses the typed
      // text.
      const term = given ?? search;
      searchNow(term);
      // An empty term is searched and reported, but would only leave a blank row among the recent
      // ones.
      if (term) cacheAccess.writeQuery(RECENT_SEARCHES, { searchTerms: withTerm(recentSearches, term) });
      sendEvent({ eventName: EVENTS.SEARCH, args: [{ 'Buscou por': term }] });
      sendStandardEvent('Searched', { SearchString: term });
    },
    onCancel() {
      // Counts as typing: with a delay the restored term is searched again, and without one only
      // the text changes.
      changeSearch(lastTerm);
      blurInput();
    },
    recentSearches,
    onRecentSearchClick(term) {
      searchNow(term);
      blurInput();
    },
    inputRef,
  };
  return <SearchBarContext value={value}>{children}</SearchBarContext>;
}
