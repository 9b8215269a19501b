import { useState } from 'react';

import { addressFinding, type FindingAddressRequest } from 'app/data/findings/addressFinding';
import { isUnfinished } from 'app/data/findings/itemsOfFindings';
import { findingById } from 'app/data/findings/selectors';
import type { Finding } from 'app/data/findings/types';
import { idOf, type Read } from 'app/data/framework';
import { runIfSynced } from 'app/services/guards';
import { getStore } from 'app/state/store';
import { AppValues } from 'app/utils/appValues';
import type { Id } from 'app/utils/types';

import { useLinkedItem } from './useLinkedItem';

/**
 * Makes a finding the item with which somebody deals with it, and leads there. `close` takes the
 * screen away that lies between the finding and that item.
 */
export function useAddressing(close?: () => void) {
  const [isCreating, setCreating] = useState(false);
  const openItem = useLinkedItem();

  async function create(id: Id, { finding: seen, solution }: FindingAddressRequest) {
    const { dispatch, getState } = getStore();
    const request = { finding: findingById(getState(), id) ?? seen, solution };
    const teskType = request.finding.teskType ?? AppValues.routines.defaultResolutionFlow;
    setCreating(true);
    const item = await dispatch(addressFinding(request));
    setCreating(false);
    const finding = findingById(getState(), id);
    if (item) {
      const teskId = idOf(item);
      // A colleague may have been faster: then it is an item like all others.
      const isNewFromFinding = finding?.teskId === teskId;
      close?.();
      openItem({ teskType, teskId }, isNewFromFinding ? { isNewFromFinding } : undefined);
      return;
    }
    if (!finding?.teskId || isUnfinished(getState(), id, finding.teskId)) return;
    close?.();
    openItem(finding);
  }

  /**
   * The item is made of what the back end has, so changes have to be there first. A new finding waits
   * under its own id, changes of one under that of its routine.
   */
  const address = (finding: Read<Finding>, solution?: FindingAddressRequest['solution']) =>
    runIfSynced([finding.id, finding.routine], (id) => void create(id, { finding, solution }));

  return { isCreating, address };
}
