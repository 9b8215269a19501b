import { useIntl } from 'react-intl';

import { LocationScreen } from 'app/containers/editors/LocationScreen/LocationScreen';
import type { Navigation } from 'app/services/navigation/types';
import { messageScope } from 'app/utils/messages';

const messages = messageScope('tovima.containers.ProfileLocationsScreen', { applyButton: 'Apply' });

export function EditProfileLocationsScreen({
  navigation,
}: {
  navigation: Navigation<'EditProfileLocations'>;
}) {
  const { formatMessage } = useIntl();
  const { locations, onApply } = navigation.state.params;
  return (
    <LocationScreen
      initialBusinessUnit={locations.businessUnit}
      initialCountry={locations.country}
      initialSite={locations.site}
      editChoiceRouteName="EditProfileLocationLevelEdit"
      mainActionText={formatMessage(messages.applyButton)}
      onSave={({ selectedBusinessUnit, selectedCountry, selectedSite }) => {
        onApply({
          businessUnit: selectedBusinessUnit,
          country: selectedCountry,
          site: selectedSite,
        });
        navigation.pop();
      }}
    />
  );
}
