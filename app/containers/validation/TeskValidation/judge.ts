import type { Judgement } from 'app/data/teskKinds';
import { setTeskHighlight, setTeskValidation } from 'app/state/appState/actions';
import { getStore } from 'app/state/store';

import type { ValidatedTesk, ValidationKind } from './types';

const CHANGES = {
  implementation: 'implementationValidation',
  financial: 'financialValidation',
  highlight: 'highlight',
};

/**
 * Gives a judgement on the item, or takes it back, and tells whether the back end has accepted that. Only
 * what is given is reported.
 */
export async function judge<Patch>(
  kind: ValidationKind<Patch>,
  item: ValidatedTesk,
  judgement: Judgement,
  isGiven: boolean,
): Promise<boolean> {
  if (isGiven) {
    const change = CHANGES[judgement];
    kind.track(item.id, { cycle: 'review', change, isFirstInput: !item.given[judgement] });
  }
  const { dispatch } = getStore();
  const tesk = { teskType: kind.tesk.type, teskId: item.id };
  if (judgement === 'highlight') {
    return new Promise((resolve) =>
      dispatch(setTeskHighlight({ ...tesk, isHighlighted: isGiven }, resolve)),
    );
  }
  const validationId = item.validationIds?.[judgement];
  const validation = {
    ...tesk,
    ...(validationId && { validationId }),
    validationType: judgement,
    isValidated: isGiven,
  };
  const isAccepted = await new Promise<boolean>((resolve) =>
    dispatch(setTeskValidation(validation, resolve)),
  );
  const endsHighlight =
    judgement === 'implementation' && !isGiven && kind.highlightEndsWithValidation;
  return isAccepted && endsHighlight ? judge(kind, item, 'highlight', false) : isAccepted;
}
