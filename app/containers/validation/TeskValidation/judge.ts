import { setTeskHighlight, setTeskValidation } from 'app/state/appState/actions';
import { getStore } from 'app/state/store';

import type { ValidatedTesk, ValidationKind, Verdict } from './types';

const CHANGES = {
  implementation: 'implementationValidation',
  financial: 'financialValidation',
  highlight: 'highlight',
};

/** Gives a verdict on the item, or takes it back. Only the first is reported. */
export function judge<Patch>(
  kind: ValidationKind<Patch>,
  item: ValidatedTesk,
  verdict: Verdict,
  isGiven: boolean,
): void {
  if (isGiven) {
    const change = CHANGES[verdict];
    kind.track(item.id, { cycle: 'review', change, isFirstInput: !item.given[verdict] });
  }
  const { dispatch } = getStore();
  const tesk = { teskType: kind.tesk.type, teskId: item.id };
  if (verdict === 'highlight') {
    dispatch(setTeskHighlight({ ...tesk, isHighlighted: isGiven }));
    return;
  }
  const validationId = item.validationIds?.[verdict];
  dispatch(
    setTeskValidation({
      ...tesk,
      ...(validationId && { validationId }),
      validationType: verdict,
      isValidated: isGiven,
    }),
  );
  if (verdict === 'implementation' && !isGiven && kind.highlightEndsWithValidation) {
    judge(kind, item, 'highlight', false);
  }
}
