import { useIntl } from 'react-intl';

import { OptionRow } from 'app/components/OptionRow/OptionRow';
import { siteTagsByType } from 'app/data/siteAttributes/tags';
import { useNavigation } from 'app/services/navigation/useNavigation';
import { useShallowEqualSelector } from 'app/state/hooks';

import type { ChallengeForm } from './challengeForm';
import { messages } from './messages';
import { trackForm } from './trackForm';

interface Props extends Pick<ChallengeForm, 'attributes' | 'tags'> {
  onChange: (changes: Partial<Pick<ChallengeForm, 'attributes' | 'tags'>>) => void;
}

/** Where the challenge takes place, and its tags out of those of its sites. */
export function PlaceAndTagsRows({ attributes, tags, onChange }: Props) {
  const { formatMessage } = useIntl();
  const navigation = useNavigation();
  const { selectedBusinessUnit, selectedCountries, selectedSites } = attributes;
  const siteIds = selectedSites.map(({ id }) => id);
  const offered = useShallowEqualSelector((state) => siteTagsByType(state, siteIds));

  const chooseLocation = () =>
    navigation.navigate('ChallengeSettingsLocation', {
      locations: {
        businessUnit: selectedBusinessUnit,
        countries: selectedCountries,
        sites: selectedSites,
      },
      onApply(selection) {
        trackForm('changeLocation');
        onChange({ attributes: selection });
      },
    });

  const chooseTags = () =>
    navigation.navigate('ChallengeSettingsTags', {
      siteAttributes: offered,
      selectedSiteAttributes: tags,
      onApply({ siteAttributes }) {
        trackForm('changeTags');
        const all = Object.values(offered).flat();
        onChange({ tags: all.filter(({ id }) => siteAttributes.includes(id)) });
      },
    });

  return (
    <>
      <OptionRow
        label={formatMessage(messages.attributes)}
        chips={[selectedBusinessUnit ?? [], selectedCountries, selectedSites].flat()}
        onPress={chooseLocation}
      />
      <OptionRow label={formatMessage(messages.tags)} chips={tags} onPress={chooseTags} />
    </>
  );
}
