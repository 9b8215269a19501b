import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useIntl } from 'react-intl';

import { ChipStrip } from 'app/components/ChipStrip/ChipStrip';
import { EditorPage } from 'app/components/EditorPage/EditorPage';
import { InfoBanner } from 'app/components/InfoBanner/InfoBanner';
import { NoRows } from 'app/components/NoRows/NoRows';
import { useWholeList } from 'app/components/NoRows/useWholeList';
import { OptionRow } from 'app/components/OptionRow/OptionRow';
import type {
  ChoiceRouteName,
  LocationSelection,
  MultiLocationSelection,
  Named,
} from 'app/services/navigation/editorParams';
import { useNavigation } from 'app/services/navigation/useNavigation';
import { fetchOrganizationTree } from 'app/state/appState/actions';
import { FETCH_ORGANIZATION_TREE_REMOTE } from 'app/state/appState/constants';
import { useActions, useShallowEqualSelector } from 'app/state/hooks';
import { Layout } from 'app/utils/layout';
import { messageScope } from 'app/utils/messages';

import { businessUnitsSelector } from './selectors';

const messages = messageScope('tovima.containers.LocationScreen', {
  businessUnit: 'Business unit',
  country: 'Country',
  mainAction: 'Save',
  missingFieldsMessage: 'All location fields are required. Please complete the missing fields.',
  missingFieldsTitle: 'Missing Fields:',
  site: 'Site',
  title: 'Location',
  attributesCounter:
    '{attributeName}{ attributesCount, plural,\n      one {}\n      other {, and {attributesCountMinusOne} more}\n    }',
  applyButton: 'Apply',
});

type Initial = Partial<Named> | Named[];

type Props = {
  initialBusinessUnit?: Partial<Named>;
  initialCountry?: Initial;
  initialSite?: Initial;
  editChoiceRouteName: ChoiceRouteName;
  mainActionText?: string;
} & (
  | { isMultilocations?: false; onSave: (selection: LocationSelection) => void }
  /** Any number of countries and sites in place of one. */
  | { isMultilocations: true; onSave: (selection: MultiLocationSelection) => void }
);

/** A single place is a list of one, so that both ways of choosing share all the rest. */
interface Selection {
  units: Named[];
  countries: Named[];
  sites: Named[];
}

type Level = keyof Selection;

/** Chooses a place in the organisation; each level offers what belongs to the one above it. */
export function LocationScreen(props: Props) {
  const { editChoiceRouteName, mainActionText } = props;
  const isMulti = Boolean(props.isMultilocations);
  const { formatMessage } = useIntl();
  const navigation = useNavigation();
  const businessUnits = useShallowEqualSelector(businessUnitsSelector);
  const places = useWholeList({
    requestId: FETCH_ORGANIZATION_TREE_REMOTE,
    hasRows: businessUnits.length > 0,
    fetch: useActions(fetchOrganizationTree),
  });
  const initial: Selection = {
    units: listOf(props.initialBusinessUnit),
    countries: listOf(props.initialCountry),
    sites: listOf(props.initialSite),
  };
  const [selected, select] = useState(initial);
  const { units, countries, sites } = selected;
  const isComplete = LEVELS.every((level) => selected[level].length > 0);
  const isChanged = LEVELS.some((level) => idsOf(selected[level]) !== idsOf(initial[level]));

  /** Whatever lies below a level that changes is chosen anew. */
  function set(level: Level, places: Named[]) {
    const below = LEVELS.slice(LEVELS.indexOf(level) + 1);
    const emptied = Object.fromEntries(below.map((one) => [one, []]));
    select((last) => ({ ...last, [level]: places, ...emptied }));
  }

  const offered: Record<Level, Named[]> = {
    units: businessUnits,
    countries: businessUnits.find((unit) => isIn(units, unit))?.countries ?? [],
    sites: businessUnits
      .filter((unit) => isIn(units, unit))
      .flatMap((unit) => unit.countries)
      .filter((country) => isIn(countries, country))
      .flatMap((country) => country.sites),
  };

  function open(level: Level, title: string) {
    const multiple = isMulti && level !== 'units';
    const close = () => navigation.goBack();
    navigation.navigate(editChoiceRouteName, {
      title,
      multiple,
      leftIconOnPress: close,
      options: offered[level].map(({ id, name }) => ({
        key: id,
        text: name,
        callbackValue: { id, name },
        checked: isIn(selected[level], { id }),
        onPress: (place) => set(level, [place as Named]),
      })),
      ...(multiple && {
        saveOnPress: false,
        mainActionText: formatMessage(messages.applyButton),
        onMainActionPress(places) {
          set(level, places as Named[]);
          close();
        },
      }),
    });
  }

  function save() {
    const selectedBusinessUnit = units[0]!;
    if (props.isMultilocations) {
      props.onSave({ selectedBusinessUnit, selectedCountries: countries, selectedSites: sites });
    } else {
      const [selectedCountry, selectedSite] = [countries[0]!, sites[0]!];
      props.onSave({ selectedBusinessUnit, selectedCountry, selectedSite });
    }
  }

  const valueOf = (places: Named[]) =>
    places.length === 0
      ? ''
      : formatMessage(messages.attributesCounter, {
          attributeName: places[0]!.name,
          attributesCount: places.length,
          attributesCountMinusOne: places.length - 1,
        });
  const row = (level: Level, label: string, isOpen = true) => (
    <OptionRow
      label={label}
      value={valueOf(selected[level])}
      disabled={!isOpen}
      onPress={() => open(level, label)}
    />
  );

  return (
    <EditorPage
      title={formatMessage(messages.title)}
      mainActionText={mainActionText || formatMessage(messages.mainAction)}
      canSave={isComplete && isChanged}
      asksFirst={false}
      onSave={save}
    >
      <ChipStrip
        chips={LEVELS.flatMap((level) =>
          selected[level].map((place) => ({
            ...place,
            onRemove: () => set(level, without(selected[level], place)),
          })),
        )}
      />
      <ScrollView>
        {!isComplete && (
          <View style={styles.banner}>
            <InfoBanner
              icon="error-outline"
              title={`${formatMessage(messages.missingFieldsTitle)} `}
              message={formatMessage(messages.missingFieldsMessage)}
            />
          </View>
        )}
        {row('units', formatMessage(messages.businessUnit))}
        {row('countries', formatMessage(messages.country), units.length > 0)}
        {row('sites', formatMessage(messages.site), units.length > 0 && countries.length > 0)}
        {businessUnits.length === 0 && <NoRows showsLoading list={places} emptyState={<></>} />}
      </ScrollView>
    </EditorPage>
  );
}

const LEVELS = ['units', 'countries', 'sites'] as const;

const listOf = (places: Initial | undefined): Named[] =>
  [places ?? []].flat().filter((place): place is Named => Boolean(place.id));

const idsOf = (places: Named[]) => places.map(({ id }) => id).join(' ');

const isIn = (places: Named[], { id }: Pick<Named, 'id'>) => places.some((one) => one.id === id);

const without = (places: Named[], { id }: Named) => places.filter((one) => one.id !== id);

const styles = StyleSheet.create({
  banner: { padding: Layout.scalableHeight(16), paddingBottom: Layout.scalableHeight(4) },
});
