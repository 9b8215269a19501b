import { InfoBanner } from './InfoBanner';

const noop = () => {};
const message = 'Bitte ergänzen Sie die Verantwortlichkeitsbereiche und den Fertigstellungstermin.';

export const gallery = {
  Plain: <InfoBanner message="Only the coach can change this." />,
  'With icon, title and action': (
    <InfoBanner
      icon="info-outline"
      title="Missing Fields: "
      message={message}
      actions={[{ text: 'GO', onPress: noop }]}
    />
  ),
  'Two actions': (
    <InfoBanner
      backgroundColor="#E12E2D"
      icon="error-outline"
      message={message}
      actions={[
        { text: 'Abbrechen', onPress: noop },
        { text: 'Verantwortliche zuweisen', onPress: noop },
      ]}
    />
  ),
};
