import { useEffect, useEffectEvent, useRef, useState } from 'react';

import {
  fetchMeData,
  switchesSelector,
  switchFields,
  updateMeData,
  type SwitchField,
} from 'app/containers/profile/ProfileSettings/state';
import { currentAccountSelector } from 'app/data/accounts/selectors';
import { idOf } from 'app/data/framework';
import { currentSession } from 'app/data/sessions/selectors';
import { useActions, useShallowEqualSelector } from 'app/state/hooks';
import { isRefused } from 'app/state/network/failures';
import { isOffline } from 'app/state/network/selectors';
import { getStore } from 'app/state/store';
import { useOnOpen } from 'app/utils/useOnOpen';

interface Change {
  value: boolean;
}

/**
 * The account's switches. Each moves at once, and stays so until its own answer is there. `onSettled`
 * hears how they stand once all changes are answered, of which the back end may have refused some.
 */
export function useSwitches(onSettled: (switches: Record<SwitchField, boolean>) => void) {
  const { sessionToken, account, switches, offline } = useShallowEqualSelector({
    sessionToken: currentSession,
    account: currentAccountSelector,
    switches: switchesSelector,
    offline: isOffline,
  });
  const actions = useActions({ fetchMeData, updateMeData });
  const [changes, setChanges] = useState<Partial<Record<SwitchField, Change>>>({});
  const unanswered = useRef<object[]>([]); // requests
  const isInDoubt = useRef(false);
  const isOn = (field: SwitchField) => changes[field]?.value ?? switches[field];

  function ask() {
    const question = {};
    isInDoubt.current = false;
    unanswered.current.push(question);
    actions.fetchMeData(sessionToken, (error) => settle(question, error, !error));
  }
  useOnOpen(ask);

  const askIfInDoubt = useEffectEvent(() => {
    if (isInDoubt.current && unanswered.current.length === 0) ask();
  });
  useEffect(() => {
    if (!offline) askIfInDoubt();
  }, [offline]);

  function settle(request: object, error: unknown, isKnown = true) {
    unanswered.current = unanswered.current.filter((other) => other !== request);
    // A change that nobody answers may have arrived. And each answer tells all switches, perhaps as
    // they were before a change that was under way with it.
    isInDoubt.current ||= unanswered.current.length > 0 || (!!error && !isRefused(error));
    if (unanswered.current.length > 0 || !isKnown) return;
    if (isInDoubt.current) ask();
    else onSettled(switchesSelector(getStore().getState()));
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
      onOutcome(error) {
        setChanges((all) => (all[field] === change ? { ...all, [field]: undefined } : all));
        settle(change, error);
      },
    });
    return switchFields.filter((one) => (one === field ? change.value : isOn(one)));
  }

  return { isOn, toggle };
}
