import { Padded } from '../../../tests/gallery/Padded';
import { InfoBanner } from './InfoBanner';

const noop = () => {};
const message = 'Bitte ergänzen Sie die Verantwortlichkeitsbereiche und den Fertigstellungstermin.';

export const gallery = {
  'In a form': (
    <Padded alignItems="stretch">
      <InfoBanner message="Only the coach can change this." />
      <InfoBanner
        icon="info-outline"
        title="Missing Fields: "
        message={message}
        actions={[{ text: 'GO', onPress: noop }]}
      />
      <InfoBanner
        backgroundColor="#E12E2D"
        icon="error-outline"
        message={message}
        actions={[
          { text: 'Abbrechen', onPress: noop },
          { text: 'Verantwortliche zuweisen', onPress: noop },
        ]}
      />
    </Padded>
  ),
};
