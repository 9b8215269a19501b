import { useState } from 'react';

import {
  meDataSelector,
  switchFields,
  updateMeData,
  type SwitchField,
} from 'app/containers/ProfileSettings/state';
import { currentAccountSelector } from 'app/data/accounts/selectors';
import { idOf } from 'app/data/framework';
import { currentSession } from 'app/data/sessions/selectors';
import { useActions, useShallowEqualSelector } from 'app/state/hooks';

interface Change {
  value: boolean;
}

/** The account's switches. Each moves at once, and stays so until its own answer is there. */
export function useSwitches() {
  const { sessionToken, account, meData } = useShallowEqualSelector({
    sessionToken: currentSession,
    account: currentAccountSelector,
    meData: meDataSelector,
  });
  const update = useActions(updateMeData);
  const [changes, setChanges] = useState<Partial<Record<SwitchField, Change>>>({});
  const isOn = (field: SwitchField) =>
    changes[field]?.value ?? meData[field] ?? account[field] ?? false;

  /** Gives the names of the switches that are on afterwards. */
  function toggle(field: SwitchField): SwitchField[] {
    const change = { value: !isOn(field) };
    setChanges((all) => ({ ...all, [field]: change }));
    update({
      sessionToken,
      organization: idOf(account.organization),
      user: account._id,
      data: { [field]: change.value },
      onOutcome: () =>
        setChanges((all) => (all[field] === change ? { ...all, [field]: undefined } : all)),
    });
    return switchFields.filter((one) => (one === field ? change.value : isOn(one)));
  }

  return { isOn, toggle };
}
