import { useState } from 'react';
import { ScrollView } from 'react-native';
import { useIntl } from 'react-intl';

import { ChipStrip } from 'app/components/ChipStrip/ChipStrip';
import { EditorPage } from 'app/components/EditorPage/EditorPage';
import { OptionRow } from 'app/components/OptionRow/OptionRow';
import type {
  ChoiceRouteName,
  Named,
  Tag,
  TagsByType,
  TagsSelection,
  TagsSuggestion,
} from 'app/services/navigation/editorParams';
import { useNavigation } from 'app/services/navigation/useNavigation';
import { messageScope } from 'app/utils/messages';
import type { Id } from 'app/utils/types';

const messages = messageScope('tovima.containers.TagsScreen', {
  area: 'Area',
  mainAction: 'Save',
  applyButton: 'Apply',
  other: 'Others',
  sites: 'Sites',
  product: 'Product',
  title: 'Tags',
});

const TYPES = ['area', 'product', 'other'] as const;

interface Props {
  siteAttributes: TagsByType;
  selectedSiteAttributes: Tag[];
  /** Chooses where else an idea may help: whole sites, and the tags suggested before. */
  isTeskStep?: boolean;
  sites?: Named[];
  selectedSites?: Named[];
  title?: string;
  mainActionText?: string;
  editChoiceRouteName: ChoiceRouteName;
  /**
   * Gets the tags chosen, or as a step what has changed of the suggestions: sites and tags one after
   * the other. A method, so that a caller may say which of the two it has asked for.
   */
  onSave(selection: TagsSelection | TagsSuggestion): void;
  /** In place of going back. */
  onClosePress?: () => void;
}

const NO_SITES: Named[] = [];

export function TagsScreen({
  siteAttributes,
  selectedSiteAttributes,
  isTeskStep = false,
  sites = NO_SITES,
  selectedSites = NO_SITES,
  title,
  mainActionText,
  editChoiceRouteName,
  onSave,
  onClosePress,
}: Props) {
  const { formatMessage } = useIntl();
  const navigation = useNavigation();
  const [tags, setTags] = useState(selectedSiteAttributes);
  const [places, setPlaces] = useState(selectedSites);
  // What a type offers may change while its list is open.
  const [offered] = useState(() => Object.values(siteAttributes).flat());
  // A fresh copy of the item may arrive by now: only what is done here is a change.
  const [before] = useState({ tags, places });
  const haveTagsChanged = !isSameList(tags, before.tags);
  const haveSitesChanged = !isSameList(places, before.places);

  function save() {
    if (haveSitesChanged) onSave({ cycle: { suggestedToSites: idsOf(places) } });
    if (!haveTagsChanged) return;
    const ids = idsOf(tags);
    onSave(isTeskStep ? { cycle: { suggestedToAttributes: ids } } : { siteAttributes: ids });
  }

  function choose(label: string, options: Named[], chosen: Named[], apply: (ids: Id[]) => void) {
    navigation.navigate(editChoiceRouteName, {
      title: label,
      leftIconOnPress: () => navigation.goBack(),
      options: options.map(({ id, name }) => ({
        key: id,
        text: name,
        callbackValue: id,
        checked: chosen.some((one) => one.id === id),
      })),
      multiple: true,
      saveOnPress: false,
      mainActionText: formatMessage(messages.applyButton),
      onMainActionPress(ids) {
        apply(ids as Id[]);
        navigation.goBack();
      },
    });
  }

  function chooseTags(type: Tag['type'], label: string) {
    const options = [...(siteAttributes[type] ?? [])].sort((a, b) => a.name.localeCompare(b.name));
    choose(label, options, tags, (ids) =>
      setTags((last) => [
        ...offered.filter(({ id }) => ids.includes(id)),
        ...last.filter((tag) => tag.type !== type),
      ]),
    );
  }

  return (
    <EditorPage
      title={title || formatMessage(messages.title)}
      mainActionText={mainActionText || formatMessage(messages.mainAction)}
      canSave={haveTagsChanged || haveSitesChanged}
      onSave={save}
      onClose={onClosePress ?? (() => navigation.goBack())}
    >
      <ChipStrip
        chips={[
          ...tags.map((tag) => ({ ...tag, onRemove: () => setTags(without(tag.id)) })),
          ...places.map((site) => ({ ...site, onRemove: () => setPlaces(without(site.id)) })),
        ]}
      />
      <ScrollView>
        {isTeskStep ? (
          <OptionRow
            label={formatMessage(messages.sites)}
            disabled={sites.length === 0}
            onPress={() =>
              choose(formatMessage(messages.sites), sites, places, (ids) =>
                setPlaces(sites.filter(({ id }) => ids.includes(id))),
              )
            }
          />
        ) : (
          TYPES.map((type) => (
            <OptionRow
              key={type}
              label={formatMessage(messages[type])}
              disabled={!siteAttributes[type]?.length}
              onPress={() => chooseTags(type, formatMessage(messages[type]))}
            />
          ))
        )}
      </ScrollView>
    </EditorPage>
  );
}

const idsOf = (list: Named[]): Id[] => list.map(({ id }) => id);

/** Another order is another list. */
const isSameList = (some: Named[], others: Named[]) =>
  idsOf(some).join(' ') === idsOf(others).join(' ');

const without =
  (id: Id) =>
  <T extends Named>(list: T[]): T[] =>
    list.filter((one) => one.id !== id);
