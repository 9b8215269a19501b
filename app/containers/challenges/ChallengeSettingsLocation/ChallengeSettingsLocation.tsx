import { useIntl } from 'react-intl';

import { LocationScreen } from 'app/containers/editors/LocationScreen/LocationScreen';
import type { Navigation, RouteParams } from 'app/services/navigation/types';
import { messageScope } from 'app/utils/messages';

const messages = messageScope('tovima.containers.ChallengeSettingsLocation', {
  applyButton: 'Apply',
});

type Locations = RouteParams['ChallengeSettingsLocation']['locations'];
type Place = NonNullable<Locations['businessUnit']>;

/** Where a challenge takes place: in any number of sites of one business unit. */
export function ChallengeSettingsLocation({
  navigation,
}: {
  navigation: Navigation<'ChallengeSettingsLocation'>;
}) {
  const { formatMessage } = useIntl();
  const { locations, onApply } = navigation.state.params;
  return (
    <LocationScreen
      isMultilocations
      initialBusinessUnit={locations.businessUnit && named(locations.businessUnit)}
      initialCountry={getInitialEntities(locations.countries)}
      initialSite={getInitialEntities(locations.sites)}
      editChoiceRouteName="ChallengeSettingsLocationEdit"
      mainActionText={formatMessage(messages.applyButton)}
      onSave={(selection) => {
        onApply(selection);
        navigation.goBack();
      }}
    />
  );
}

/** The places come from the store with an `_id`, and with an `id` when this picker gave them. */
const named = ({ _id, id, name }: Place) => ({ id: (_id ?? id)!, name });

const getInitialEntities = (places: Place[] = []) => places.map(named);
