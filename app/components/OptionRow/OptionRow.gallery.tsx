import { Button } from 'app/components/Button/Button';
import { Theming } from 'app/utils/theming';

import { OptionRow } from './OptionRow';

const noop = () => {};
const chips = ['Werk Süd', 'Instandhaltung', 'Arbeitssicherheit', '品質管理', 'Montage'].map(
  (name) => ({ id: name, name }),
);

export const gallery = {
  'Label, value, chips': (
    <>
      <OptionRow label="Priority" onPress={noop} />
      <OptionRow label="Location" value="Europe, Germany, Hamburg" onPress={noop} />
      <OptionRow label="Tags" value="5 chosen" chips={chips} onPress={noop} />
    </>
  ),
  'Coloured chip, something to press below': (
    <OptionRow
      label="Priority"
      chips={[{ id: '1', name: 'High', backgroundColor: Theming.color.red[200] }]}
      onPress={noop}
    >
      <Button title="Why?" onPress={noop} />
    </OptionRow>
  ),
  Disabled: <OptionRow disabled label="Location" value="Europe" onPress={noop} />,
  Locked: <OptionRow isLocked label="Location" value="Europe" onPress={noop} />,
  'Long German label, other glyph': (
    <OptionRow
      iconName="add"
      label="Arbeitsplatzsicherheitsüberprüfungsverantwortliche und Stellvertretungen"
      value="Qualitätsmanagementbeauftragte der Niederlassung Süddeutschland"
      onPress={noop}
    />
  ),
};
