/*
 * Shows a section with its choice held in state by the parent, and one without options, whose row
 * is disabled.
 */
import { useState } from 'react';

import { ChoiceSection } from './ChoiceSection';

const options = ['Press shop', 'Paint shop north', 'Werkzeuginstandhaltung Süddeutschland'].map(
  (label) => ({ value: label, label }),
);

function Example() {
  const [chosen, setChosen] = useState('Press shop');
  return <ChoiceSection title="Area" options={options} chosen={chosen} onChoose={setChosen} />;
}

export const gallery = {
  Default: <Example />,
  'Nothing to choose': <ChoiceSection title="Area" options={[]} onChoose={() => {}} />,
};
