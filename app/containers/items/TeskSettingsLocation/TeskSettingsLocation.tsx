import { LocationScreen } from 'app/containers/editors/LocationScreen/LocationScreen';
import { mixpanelSelector } from 'app/data/tesks/selectors';
import type { LocationSelection } from 'app/services/navigation/editorParams';
import type { Navigation } from 'app/services/navigation/types';
import { useShallowEqualSelector } from 'app/state/hooks';
import { Reporter, TESK_UPDATE } from 'app/utils/reporter';

type Props = {
  navigation: Navigation<'QuickActionSettingsLocation' | 'ImprovementIdeaSettingsLocation'>;
};

/** Where an idea or a quick action belongs. Its tags are those of its site, so another site has none of them. */
export function TeskSettingsLocation({ navigation }: Props) {
  const { currentTesk, teskType = 'improvementIdea', ...params } = navigation.state.params;
  const { businessUnit, country, site } = currentTesk?.location ?? {};
  const analytics = useShallowEqualSelector(mixpanelSelector);

  function updateTesk({ selectedBusinessUnit, selectedCountry, selectedSite }: LocationSelection) {
    Reporter.track(TESK_UPDATE, {
      cycle: null,
      change: 'changeLocation',
      isNewCycleStep: false,
      isFirstInput: false,
      teskId: currentTesk?.id,
      teskType,
      ...analytics,
    });
    params.onUpdateTesk({
      businessUnit: selectedBusinessUnit.id,
      country: selectedCountry.id,
      site: selectedSite.id,
      siteAttributes: selectedSite.id === site?.id ? currentTesk?.siteAttributes : [],
    });
  }

  return (
    <LocationScreen
      initialBusinessUnit={businessUnit}
      initialCountry={country}
      initialSite={site}
      editChoiceRouteName={params.editChoiceRouteName}
      onSave={updateTesk}
    />
  );
}
