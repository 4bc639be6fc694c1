import { useCallback, useDeferredValue, useMemo, useState } from 'react';
import { Keyboard } from 'react-native';

import type { QuickFilter } from './components/Search';

const minSearchLength = 3;

/** The list's search text, quick filter and search mode. Text and filter stay when search mode ends. */
export function useMessageSearch() {
  const [isActive, setIsActive] = useState(false);
  const [text, setText] = useState('');
  const [filter, setFilter] = useState<QuickFilter>();
  // The results follow the input, so that they never hold up typing. Phones' keyboards add a space after a suggestion.
  const query = useDeferredValue(useMemo(() => ({ text: text.trim(), filter }), [text, filter]));

  const end = useCallback(() => {
    setIsActive(false);
    Keyboard.dismiss();
  }, []);
  const start = () => setIsActive(true);
  const clear = () => {
    setText('');
    setFilter(undefined);
  };

  return {
    isActive,
    text,
    filter,
    query,
    /** There is enough of a query to show its results instead of the suggestions. */
    hasQuery: query.text.length >= minSearchLength || query.filter !== undefined,
    setText(next: string) {
      setText(next);
      start();
    },
    setFilter,
    start,
    end,
    clear,
    cancel() {
      clear();
      end();
    },
  };
}

export type MessageSearch = ReturnType<typeof useMessageSearch>;
