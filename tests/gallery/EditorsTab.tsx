import { useEffect, useState } from 'react';
import { ScrollView } from 'react-native';

import { OptionRow } from 'app/components/OptionRow/OptionRow';
import { SafeAreaContainer } from 'app/components/SafeAreaContainer/SafeAreaContainer';
import { withTabMenus } from 'app/containers/frame/TabMenus/withTabMenus';
import type {
  Duration,
  MultiLocationSelection,
  Priority,
  Tag,
  TagsByType,
  TagsSelection,
} from 'app/services/navigation/editorParams';
import { NavigationService } from 'app/services/navigation/navigationService';
import type { Navigation } from 'app/services/navigation/types';
import { setActiveQuickAction } from 'app/state/appState/actions';
import { useActions } from 'app/state/hooks';
import { Theming } from 'app/utils/theming';
import { TimeImpact } from 'app/utils/timeImpact';
import type { Category, Id } from 'app/utils/types';

import { picture } from './picture';

const COLOURS = ['Red', 'Green', 'Blue', 'Orange', 'Violet', 'Brown'];
const LONG_NAME = 'Qualitätsmanagementbeauftragte der Werkzeuginstandhaltung in Süddeutschland';
const tags = (type: Tag['type'], names: string[]) =>
  names.map((name): Tag => ({ id: name, name, type }));
const TAGS: TagsByType = {
  area: tags('area', ['Press shop', 'Assembly', 'Paint line', LONG_NAME]),
  product: tags(
    'product',
    Array.from({ length: 300 }, (_, i) => `Pump ${i + 1}`),
  ),
};
const SAVE = 'Save';
/** Home at once: below an editor lies the first screen of its stack, which would open it otherwise. */
const close = () => NavigationService.navigate({ routeName: 'Home' });

/**
 * The home tab of the gallery's app (`?page=editors`): opens every editor and picker as the screens
 * of items do, and shows what came back.
 */
export const HomeScreen = withTabMenus(function EditorsTab({
  navigation: { navigate },
}: {
  navigation: Navigation;
}) {
  const choose = useActions(setActiveQuickAction);
  // The view below the editors shows it.
  useEffect(() => void choose('5eed11000000000000000002'), [choose]);
  const [colour, setColour] = useState('Green');
  const [colours, setColours] = useState(['Green', 'Blue']);
  const [name, setName] = useState('Oil on the floor');
  const [text, setText] = useState('');
  const [categories, setCategories] = useState<Category[]>(['quality']);
  const [amount, setAmount] = useState(12500);
  const [duration, setDuration] = useState(5_400_000);
  const [place, setPlace] = useState('');
  const [photo, setPhoto] = useState('');
  const [places, setPlaces] = useState<MultiLocationSelection>();
  const [chosenTags, setTags] = useState<Tag[]>([]);
  const [priority, setPriority] = useState<Priority | null>('low');

  /** What a screen does with what it gets back from an editor that leaves closing to it. */
  const store =
    <T,>(set: (value: T) => void) =>
    (value: T) => {
      set(value);
      close();
    };
  const options = (checked: string[], onPress?: (value: unknown) => void) =>
    COLOURS.map((one) => ({
      key: one,
      text: one,
      callbackValue: one,
      checked: checked.includes(one),
      onPress,
    }));
  const unit = TimeImpact.getBiggestUnitFromMilliseconds(duration) ?? 'hours';
  const count = TimeImpact.convertMillisecondsToUnit(duration, unit);

  const rows: Record<string, [value: string, open: () => void]> = {
    'One of several': [
      colour,
      () =>
        navigate('EditChoiceProperty', {
          title: 'Colour',
          leftIconOnPress: close,
          options: options([colour], (value) => setColour(value as string)),
        }),
    ],
    'Any of several': [
      colours.join(', '),
      () =>
        navigate('EditChoiceProperty', {
          title: 'Colours',
          leftIconOnPress: close,
          multiple: true,
          saveOnPress: false,
          mainActionText: 'Apply',
          onMainActionPress: (chosen) => store(setColours)(chosen as string[]),
          options: options(colours),
        }),
    ],
    Name: [
      name,
      () =>
        navigate('QuickActionSettingsName', {
          title: 'Name',
          initialValue: name,
          mainActionText: SAVE,
          mainActionTextOnPress: store(setName),
          leftIconOnPress: close,
        }),
    ],
    'Long text': [
      text,
      () =>
        navigate('EditTeskTextProperty', {
          title: 'Situation',
          placeholder: 'What is the problem?',
          initialValue: text,
          maxLength: 280,
          mainActionText: SAVE,
          mainActionOnPress: store(setText),
          closeActionOnPress: close,
        }),
    ],
    Categories: [
      categories.join(', '),
      () =>
        navigate('EditQuickActionCategoriesProperty', {
          title: 'Categories',
          initialValue: categories,
          sites: ['5eed05000000000000000001'],
          mainActionText: SAVE,
          mainActionOnPress: store(setCategories),
          onSave: store(setCategories),
          onClose: close,
        }),
    ],
    Amount: [
      String(amount),
      () =>
        navigate('EditQuickActionCostReductionProperty', {
          title: 'Cost reduction',
          label: 'How much does it save?',
          initialValue: amount,
          prefix: '€',
          suffix: 'EUR per month',
          maxLength: 10,
          mainActionText: SAVE,
          mainActionOnPress: store((digits: string) => setAmount(Number(digits))),
          onSave: store((digits: string) => setAmount(Number(digits))),
          onClose: close,
        }),
    ],
    Duration: [
      `${count} ${unit}`,
      () =>
        navigate('EditQuickActionTimeReduction', {
          title: 'Time reduction',
          label: 'How much time does it save?',
          initialValue: count,
          initialUnit: unit,
          availableTimeUnits: TimeImpact.getPickerOptionsFotTimeReduction(),
          maxLength: 4,
          mainActionText: SAVE,
          mainActionOnPress: store(({ value, timeUnit }: Duration) =>
            setDuration(TimeImpact.convertUnitToMilliseconds(value, timeUnit ?? 'hours')),
          ),
          onClose: close,
        }),
    ],
    'Photos and team': ['of "Oil on the floor"', () => navigate('QuickActionView')],
    Challenge: [
      '',
      () =>
        navigate('QuickActionSettingsChallenges', {
          teskType: 'quickAction',
          onUpdateTesk: close,
          onClosePress: close,
        }),
    ],
    'Full-screen pictures': [
      '',
      () => navigate('ImageGallery', { images: [picture('teal'), 'missing/picture.jpg'] }),
    ],
    'One photo': [photo, () => navigate('UploadMedia', { setImage: () => setPhoto('Taken') })],
    Location: [
      place,
      () =>
        navigate('QuickActionSettingsLocation', {
          editChoiceRouteName: 'QuickActionSettingsLocationLevelEdit',
          onUpdateTesk: store((patch: { site: Id }) => setPlace(patch.site)),
        }),
    ],
    'Several locations': [
      (places?.selectedSites ?? []).map((site) => site.name).join(', '),
      () =>
        navigate('ChallengeSettingsLocation', {
          locations: {
            businessUnit: places?.selectedBusinessUnit,
            countries: places?.selectedCountries,
            sites: places?.selectedSites,
          },
          onApply: store(setPlaces),
        }),
    ],
    Tags: [
      chosenTags.map((tag) => tag.name).join(', '),
      () =>
        navigate('QuickActionSettingsTags', {
          siteAttributes: TAGS,
          selectedSiteAttributes: chosenTags,
          editChoiceRouteName: 'QuickActionSettingsTagsEdit',
          onUpdateTesk: store(({ siteAttributes }: TagsSelection) =>
            setTags(
              Object.values(TAGS)
                .flat()
                .filter(({ id }) => siteAttributes.includes(id)),
            ),
          ),
        }),
    ],
    Priority: [
      priority ?? 'none',
      () =>
        navigate('QuickActionSettingsPriority', {
          title: 'Priority',
          initialValue: priority,
          mainActionText: SAVE,
          mainActionOnPress: store((patch: { priority: Priority | null }) =>
            setPriority(patch.priority),
          ),
          leftIconOnPress: close,
        }),
    ],
  };
  return (
    <SafeAreaContainer style={{ flex: 1, backgroundColor: Theming.color.white }}>
      <ScrollView>
        {Object.entries(rows).map(([label, [value, open]]) => (
          <OptionRow key={label} label={label} value={value} onPress={open} />
        ))}
      </ScrollView>
    </SafeAreaContainer>
  );
});
