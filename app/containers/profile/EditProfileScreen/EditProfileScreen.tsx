import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useIntl } from 'react-intl';

import { EditorPage } from 'app/components/EditorPage/EditorPage';
import { OptionRow } from 'app/components/OptionRow/OptionRow';
import { TextField } from 'app/components/TextField/TextField';
import { saveSingle, update } from 'app/data/accounts/actions';
import { profileAccountSelector } from 'app/data/accounts/selectors';
import type { Account } from 'app/data/accounts/types';
import type { Read } from 'app/data/framework';
import { siteTagsByType } from 'app/data/siteAttributes/tags';
import { runIfOnline } from 'app/services/guards';
import type { Navigation } from 'app/services/navigation/types';
import { useActions, useShallowEqualSelector } from 'app/state/hooks';
import { invalidCharacter } from 'app/utils/invalidCharacter';
import { isSame } from 'app/utils/isSame';
import { Layout } from 'app/utils/layout';
import { Reporter, USER_UPDATE } from 'app/utils/reporter';

import { formOf, TEXT_ROWS, updateOf, type TextRow, type Touched } from './form';
import { messages } from './messages';

/** Who somebody is and where they work, all saved together. */
export function EditProfileScreen({ navigation }: { navigation: Navigation<'EditProfileScreen'> }) {
  const { formatMessage } = useIntl();
  const account: Partial<Read<Account>> = useShallowEqualSelector(profileAccountSelector) ?? {};
  const [touched, setTouched] = useState<Touched>({});
  const form = formOf(account, touched);
  const offered = useShallowEqualSelector((state) => siteTagsByType(state, form.site?.id));
  const page = useRef<ScrollView>(null);
  const actions = useActions({ updateAccount: update, updateAccountLocal: saveSingle });
  // What can't be changed keeps nobody from saving.
  const haveInvalidCharacters = TEXT_ROWS.some(
    ({ name, change }) => change && invalidCharacter(form[name]),
  );

  // Of places and tags only the ids count.
  const hasChanges = !isSame(updateOf(account, touched), updateOf(account, {}));

  const reportProfileChange = (change: string) =>
    void Reporter.track(USER_UPDATE, {
      change,
      notifications: [
        account.receivePushNotifications,
        account.receiveEmailNotifications,
        account.receiveEmailReports,
        account.shareAnalytics,
      ],
      siteAttributes: form.siteAttributes,
    });

  const saveData = () =>
    runIfOnline(() => {
      if (!form.firstName || !form.lastName) {
        page.current?.scrollTo({ y: 0 }); // where they ask for a name
        return;
      }
      const changes = updateOf(account, touched);
      actions.updateAccount(account._id!, changes, { over: (now) => updateOf(now, touched) });
      // Shown at once; it is taken back if the back end refuses it.
      const tags = changes.siteAttributes ?? [];
      actions.updateAccountLocal({ payload: { ...changes, siteAttributes: tags } });
      navigation.pop();
      reportProfileChange('submit');
    });

  /** What stands there as before isn't touched. */
  const write = (name: TextRow['name'], text: string) =>
    setTouched(({ [name]: _, ...others }) =>
      text === formOf(account, others)[name] ? others : { ...others, [name]: text },
    );

  const goToLocationsScreen = () =>
    navigation.navigate('EditProfileLocations', {
      locations: form,
      onApply: (places) =>
        setTouched((last) => {
          const isSameSite = places.site.id === formOf(account, last).site?.id;
          const untagged = { siteAttributes: [], taggedSite: places.site.id };
          return { ...last, ...places, ...(!isSameSite && untagged) };
        }),
    });

  const goToTagsScreen = () =>
    navigation.navigate('EditProfileTags', {
      siteAttributes: offered,
      selectedSiteAttributes: form.siteAttributes,
      onApply: ({ siteAttributes: ids }) =>
        setTouched((last) => {
          const { site, siteAttributes } = formOf(account, last);
          // One that the site doesn't offer, or not yet, stays until somebody removes it.
          const all = [...Object.values(offered).flat(), ...siteAttributes];
          const tags = [...new Map(all.map((tag) => [tag.id, tag])).values()];
          const chosen = tags.filter(({ id }) => ids.includes(id));
          return { ...last, siteAttributes: chosen, taggedSite: site?.id };
        }),
    });

  function problemOf({ name, isRequired }: TextRow) {
    if (isRequired && !form[name]) return formatMessage(messages.requiredField);
    const character = invalidCharacter(form[name]);
    return (
      character && formatMessage(messages.invalidCharacterError, { invalidCharacter: character })
    );
  }

  return (
    <EditorPage
      title={formatMessage(messages.title)}
      mainActionText={formatMessage(messages.save)}
      canSave={!haveInvalidCharacters}
      asksFirst={hasChanges}
      onSave={saveData}
      onSaveAndClose={() => {
        if (!haveInvalidCharacters) saveData();
      }}
      onClose={() => navigation.popToTop()}
    >
      <ScrollView
        ref={page}
        automaticallyAdjustKeyboardInsets
        bounces={false}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
      >
        <View style={styles.fields}>
          {TEXT_ROWS.map((row) => {
            const problem = problemOf(row);
            return (
              <TextField
                key={row.name}
                label={formatMessage(row.label)}
                placeholder={formatMessage(row.placeholder)}
                value={form[row.name]}
                editable={Boolean(row.change)}
                passwordError={Boolean(problem)}
                errorLabel={problem}
                onChangeText={(text) => write(row.name, text)}
                onBlur={() => row.change && reportProfileChange(row.change)}
              />
            );
          })}
        </View>
        <OptionRow
          label={formatMessage(messages.locationLabel)}
          chips={[form.businessUnit, form.country, form.site].filter((place) => !!place)}
          onPress={goToLocationsScreen}
        />
        <OptionRow
          label={formatMessage(messages.tagsLabel)}
          chips={form.siteAttributes}
          onPress={goToTagsScreen}
        />
      </ScrollView>
    </EditorPage>
  );
}

const gap = Layout.scalableHeight(16);

const styles = StyleSheet.create({
  fields: { gap, padding: gap },
});
