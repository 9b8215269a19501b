import { useState } from 'react';

import { SwitchRow } from 'app/components/SwitchRow/SwitchRow';
import { runIfOnline } from 'app/services/guards';

interface Props {
  name: string;
  /** How the item stands. */
  value: boolean;
  disabled?: boolean;
  onChange: (value: boolean) => void;
}

/** The switch shows its new position at once, and from then on what becomes of the item. */
export function JudgementSwitch({ name, value, disabled, onChange }: Props) {
  const [shown, setShown] = useState({ value, of: value });
  if (shown.of !== value) setShown({ value, of: value });
  const turn = (next: boolean) =>
    runIfOnline(() => {
      setShown({ value: next, of: value });
      onChange(next);
    });
  return <SwitchRow name={name} value={shown.value} disabled={disabled} onValueChange={turn} />;
}
