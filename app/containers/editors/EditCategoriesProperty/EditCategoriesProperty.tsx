import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useIntl } from 'react-intl';

import { Checkbox } from 'app/components/Checkbox/Checkbox';
import { EditorPage } from 'app/components/EditorPage/EditorPage';
import { Spinner } from 'app/components/Spinner/Spinner';
import type { EditCategoriesParams } from 'app/services/navigation/editorParams';
import type { Navigation, RoutesWith } from 'app/services/navigation/types';
import { fetchCurrentTeskCategories } from 'app/state/appState/actions';
import { FETCH_CURRENT_TESK_CATEGORIES_REMOTE } from 'app/state/appState/constants';
import {
  currentTeskCategoriesSelector,
  organizationCategoriesSelector,
} from 'app/state/appState/selectors';
import { useActions, useShallowEqualSelector } from 'app/state/hooks';
import { isAwaiting, isOffline } from 'app/state/network/selectors';
import type { RootState } from 'app/state/store';
import { categoryText } from 'app/utils/categoryText';
import { hasSameMembers } from 'app/utils/hasSameMembers';
import { Layout } from 'app/utils/layout';
import type { Category } from 'app/utils/types';

const isLoadingTeskCategories = isAwaiting(FETCH_CURRENT_TESK_CATEGORIES_REMOTE);

/** What the sites of the item allow; offline, whatever the organisation has. */
const allowedCategories = (state: RootState) =>
  (isOffline(state)
    ? organizationCategoriesSelector(state)
    : currentTeskCategoriesSelector(state)) ?? [];

type Props = {
  navigation: Navigation<RoutesWith<EditCategoriesParams>>;
};

export function EditCategoriesProperty({ navigation }: Props) {
  const intl = useIntl();
  const { title, mainActionText, mainActionOnPress, onSave, onClose, ...params } =
    navigation.state.params;
  const [initial] = useState(() => params.initialValue ?? []);
  const [sites] = useState(() => [params.sites ?? []].flat());
  const [chosen, setChosen] = useState(initial);
  const allowed = useShallowEqualSelector(allowedCategories);
  const isLoading = useShallowEqualSelector(isLoadingTeskCategories);
  const fetchCategories = useActions(fetchCurrentTeskCategories);
  useEffect(() => {
    fetchCategories(sites);
  }, [fetchCategories, sites]);

  const toggle = (category: Category) =>
    setChosen((last) =>
      last.includes(category) ? last.filter((one) => one !== category) : [...last, category],
    );

  return (
    <EditorPage
      title={title}
      mainActionText={mainActionText}
      canSave={!hasSameMembers(chosen, initial)}
      onSave={() => mainActionOnPress(chosen)}
      onSaveAndClose={() => onSave(chosen)}
      onClose={onClose}
    >
      <ScrollView contentContainerStyle={styles.content}>
        {inOrder([...allowed, ...initial, ...chosen]).map((category) => (
          <Checkbox
            key={category}
            text={categoryText(category, intl)}
            checked={chosen.includes(category)}
            onChange={() => toggle(category)}
          />
        ))}
        {isLoading && <Spinner />}
      </ScrollView>
    </EditorPage>
  );
}

/** Each once, by name, the catch-all at the end. */
function inOrder(categories: readonly string[]): Category[] {
  const named = [...new Set(categories)].filter((one) => one !== '').sort() as Category[];
  const others = named.filter((one) => one === 'other');
  return [...named.filter((one) => one !== 'other'), ...others];
}

const styles = StyleSheet.create({
  content: { padding: Layout.scalableHeight(16), paddingTop: Layout.scalableHeight(8) },
});
