import { useCallback, useState } from 'react';
import { Keyboard } from 'react-native';

import type { QuickFilter } from './components/Search';

const minSearchLength = 3;

/** The list's search text, quick filter and search mode. Text and filter stay when search mode ends. */
export function useMessageSearch() {
  const [isActive, setIsActive] = useState(false);
  const [text, setText] = useState('');
  const [filter, setFilter] = useState<QuickFilter>();

  const end = useCallback(() => {
    setIsActive(false);
    Keyboard.dismiss();
  }, []);
  const clear = () => {
    setText('');
    setFilter(undefined);
  };

  return {
    isActive,
    text,
    filter,
    /** There is enough of a query to show its results instead of the suggestions. */
    hasQuery: text.length >= minSearchLength || filter !== undefined,
    setText,
    setFilter,
    start: () => setIsActive(true),
    end,
    clear,
    cancel() {
      clear();
      end();
    },
  };
}

export type MessageSearch = ReturnType<typeof useMessageSearch>;
