import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useIntl } from 'react-intl';

import { EditorPage } from 'app/components/EditorPage/EditorPage';
import { wholeListState } from 'app/components/NoRows/listState';
import type { EditCategoriesParams } from 'app/services/navigation/editorParams';
import type { Navigation, RoutesWith } from 'app/services/navigation/types';
import { fetchCurrentTeskCategories } from 'app/state/appState/actions';
import { FETCH_CURRENT_TESK_CATEGORIES_REMOTE } from 'app/state/appState/constants';
import {
  currentTeskCategoriesSelector,
  organizationCategoriesSelector,
} from 'app/state/appState/selectors';
import { useActions, useShallowEqualSelector } from 'app/state/hooks';
import { isOffline } from 'app/state/network/selectors';
import type { RootState } from 'app/state/store';
import { categoryText } from 'app/utils/categoryText';
import { hasSameMembers } from 'app/utils/hasSameMembers';
import type { Category } from 'app/utils/types';

import { Checklist } from '../Checklist';

const categoriesState = (state: RootState) =>
  wholeListState(state, FETCH_CURRENT_TESK_CATEGORIES_REMOTE);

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
  const { allowed, offline, state } = useShallowEqualSelector({
    allowed: allowedCategories,
    offline: isOffline,
    state: categoriesState,
  });
  const fetchCategories = useActions(fetchCurrentTeskCategories);
  const fetch = () => fetchCategories(sites);
  const isAsked = useRef(false);
  const ask = useEffectEvent(() => {
    if (!offline || !isAsked.current) fetch();
    isAsked.current = true;
  });
  // What is stored may belong to other sites, and offline it is the organisation's.
  useEffect(() => ask(), [offline]);

  return (
    <EditorPage
      title={title}
      mainActionText={mainActionText}
      canSave={!hasSameMembers(chosen, initial)}
      onSave={() => mainActionOnPress(chosen)}
      onSaveAndClose={() => onSave(chosen)}
      onClose={onClose}
    >
      <Checklist
        groups={[{ keys: inOrder([...allowed, ...initial, ...chosen]) }]}
        labelOf={(category) => categoryText(category, intl)}
        chosen={chosen}
        onChange={setChosen}
        isLoading={state === 'asked'}
        missing={allowed.length === 0 && { state, retry: fetch }}
      />
    </EditorPage>
  );
}

/** Each once, by name, the catch-all at the end. */
function inOrder(categories: readonly string[]): Category[] {
  const named = [...new Set(categories)].filter((one) => one !== '').sort() as Category[];
  const others = named.filter((one) => one === 'other');
  return [...named.filter((one) => one !== 'other'), ...others];
}
