import { useRef, useState } from 'react';
import { useStore } from 'react-redux';

import {
  fetchMeData,
  switchesSelector,
  switchFields,
  updateMeData,
  type SwitchField,
} from 'app/containers/ProfileSettings/state';
import { currentAccountSelector } from 'app/data/accounts/selectors';
import { idOf } from 'app/data/framework';
import { currentSession } from 'app/data/sessions/selectors';
import { useActions, useShallowEqualSelector } from 'app/state/hooks';
import type { RootState } from 'app/state/store';
import { useOnOpen } from 'app/utils/useOnOpen';

interface Change {
  value: boolean;
}

/**
 * The account's switches. Each moves at once, and stays so until its own answer is there. `onSettled`
 * hears how they stand once all changes are answered, of which the back end may have refused some.
 */
export function useSwitches(onSettled: (switches: Record<SwitchField, boolean>) => void) {
  const { sessionToken, account, switches } = useShallowEqualSelector({
    sessionToken: currentSession,
    account: currentAccountSelector,
    switches: switchesSelector,
  });
  const store = useStore<RootState>();
  const actions = useActions({ fetchMeData, updateMeData });
  const [changes, setChanges] = useState<Partial<Record<SwitchField, Change>>>({});
  const unanswered = useRef<object[]>([]); // requests
  const hadCompany = useRef(false);
  const isOn = (field: SwitchField) => changes[field]?.value ?? switches[field];

  function ask() {
    const question = {};
    unanswered.current.push(question);
    actions.fetchMeData(sessionToken, (error) => settle(question, error));
  }
  useOnOpen(ask);

  function settle(request: object, fetchError?: unknown) {
    unanswered.current = unanswered.current.filter((other) => other !== request);
    // Each answer tells all switches, perhaps as they were before a change that was under way with it.
    hadCompany.current ||= unanswered.current.length > 0;
    if (unanswered.current.length > 0 || fetchError) return;
    if (hadCompany.current) ask();
    else onSettled(switchesSelector(store.getState()));
    hadCompany.current = false;
  }

  /** Gives the names of the switches that are on afterwards. */
  function toggle(field: SwitchField): SwitchField[] {
    const change = { value: !isOn(field) };
    setChanges((all) => ({ ...all, [field]: change }));
    unanswered.current.push(change);
    actions.updateMeData({
      sessionToken,
      organization: idOf(account.organization),
      user: account._id,
      data: { [field]: change.value },
      onOutcome() {
        setChanges((all) => (all[field] === change ? { ...all, [field]: undefined } : all));
        settle(change);
      },
    });
    return switchFields.filter((one) => (one === field ? change.value : isOn(one)));
  }

  return { isOn, toggle };
}
