import type { Judgement } from 'app/data/teskKinds';
import { setTeskHighlight, setTeskValidation } from 'app/state/appState/actions';
import { getStore } from 'app/state/store';

import type { ValidatedTesk, ValidationKind } from './types';

const CHANGES = {
  implementation: 'implementationValidation',
  financial: 'financialValidation',
  highlight: 'highlight',
};

/** Gives a judgement on the item, or takes it back. Only the first is reported. */
export function judge<Patch>(
  kind: ValidationKind<Patch>,
  item: ValidatedTesk,
  judgement: Judgement,
  isGiven: boolean,
): void {
  if (isGiven) {
    const change = CHANGES[judgement];
    kind.track(item.id, { cycle: 'review', change, isFirstInput: !item.given[judgement] });
  }
  const { dispatch } = getStore();
  const tesk = { teskType: kind.tesk.type, teskId: item.id };
  if (judgement === 'highlight') {
    dispatch(setTeskHighlight({ ...tesk, isHighlighted: isGiven }));
    return;
  }
  const validationId = item.validationIds?.[judgement];
  dispatch(
    setTeskValidation({
      ...tesk,
      ...(validationId && { validationId }),
      validationType: judgement,
      isValidated: isGiven,
    }),
  );
  if (judgement === 'implementation' && !isGiven && kind.highlightEndsWithValidation) {
    judge(kind, item, 'highlight', false);
  }
}
