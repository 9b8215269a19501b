import { useState } from 'react';

import { listState, type KnownList } from 'app/components/NoRows/listState';
import { useShallowEqualSelector } from 'app/state/hooks';
import { isOffline } from 'app/state/network/selectors';
import type { Listener } from 'app/state/network/types';

type Ask = (terms: string, onSuccess: Required<Listener>['onSuccess']) => void;

/**
 * Has the back end look for what is typed, while people who are known here show at once. Only for terms that
 * it has answered is it known that there is nobody else.
 */
export function useSearch(ask: Ask) {
  const offline = useShallowEqualSelector(isOffline);
  const [answers, setAnswers] = useState<Record<string, boolean | undefined>>({});

  function search(terms: string) {
    if (offline || terms.trim() === '') return;
    const note = (answer?: boolean) => setAnswers((last) => ({ ...last, [terms]: answer }));
    note();
    ask(terms, (page) => note(page !== null));
  }

  const found = (terms: string): KnownList => ({
    scope: terms,
    state: listState({
      offline,
      isLoading: false,
      isAnswered: answers[terms] === true,
      hasFailed: answers[terms] === false,
    }),
    retry: () => search(terms),
  });
  return { search, found };
}
