import { useRef, useState } from 'react';
import { useStore } from 'react-redux';

import {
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

interface Change {
  value: boolean;
}

/** The account's switches. Each moves at once, and stays so until its own answer is there. */
export function useSwitches() {
  const { sessionToken, account, switches } = useShallowEqualSelector({
    sessionToken: currentSession,
    account: currentAccountSelector,
    switches: switchesSelector,
  });
  const store = useStore<RootState>();
  const update = useActions(updateMeData);
  const [changes, setChanges] = useState<Partial<Record<SwitchField, Change>>>({});
  const unanswered = useRef<SwitchField[]>([]);
  const isOn = (field: SwitchField) => changes[field]?.value ?? switches[field];

  /**
   * Gives the names of the switches that are on afterwards. `onSettled` hears how this one stands once
   * all its changes are answered, of which the back end may have refused some.
   */
  function toggle(field: SwitchField, onSettled?: (value: boolean) => void): SwitchField[] {
    const change = { value: !isOn(field) };
    setChanges((all) => ({ ...all, [field]: change }));
    unanswered.current.push(field);
    update({
      sessionToken,
      organization: idOf(account.organization),
      user: account._id,
      data: { [field]: change.value },
      onOutcome() {
        setChanges((all) => (all[field] === change ? { ...all, [field]: undefined } : all));
        unanswered.current.splice(unanswered.current.indexOf(field), 1);
        if (!unanswered.current.includes(field))
          onSettled?.(switchesSelector(store.getState())[field]);
      },
    });
    return switchFields.filter((one) => (one === field ? change.value : isOn(one)));
  }

  return { isOn, toggle };
}
