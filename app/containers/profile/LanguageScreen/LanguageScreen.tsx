import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useIntl } from 'react-intl';

import { HeaderPage } from 'app/components/HeaderPage/HeaderPage';
import { LoadingOverlay } from 'app/components/LoadingOverlay/LoadingOverlay';
import { RadioButton } from 'app/components/RadioButton/RadioButton';
import { withAccountSettings } from 'app/containers/profile/ProfileSettings/accountSettingsSaga';
import {
  sendAgainInDoubt,
  updateRemoteLocaleData,
} from 'app/containers/profile/ProfileSettings/state';
import { currentAccountSelector } from 'app/data/accounts/selectors';
import type { Navigation } from 'app/services/navigation/types';
import { useActions, useShallowEqualSelector } from 'app/state/hooks';
import { firstSubtag } from 'app/state/language/firstSubtag';
import { appLocales, type AppLocale } from 'app/translations';
import { Layout } from 'app/utils/layout';
import { languageTable } from 'app/utils/languageTable';
import { messageScope } from 'app/utils/messages';
import { Reporter, USER_UPDATE } from 'app/utils/reporter';

const messages = messageScope('tovima.profileScreen.Account', {
  language: 'Language',
  save: 'Save',
  changingLangMessage: 'Changing language...',
});

export const LanguageScreen = withAccountSettings(function LanguageScreen({
  navigation,
}: {
  navigation: Navigation<'LanguageScreen'>;
}) {
  const { formatMessage, locale } = useIntl();
  const account = useShallowEqualSelector(currentAccountSelector);
  const [chosen, choose] = useState(() => firstSubtag(account.language));
  const [isLoading, setLoading] = useState(false);
  const saveLanguage = useActions(updateRemoteLocaleData);

  function changeLanguage() {
    const language = appLocales.find((code) => code === chosen);
    if (!language || isLoading) return;
    Reporter.track(USER_UPDATE, { process: 'changeLanguage', language });
    setLoading(true);
    sendAgainInDoubt(
      (onOutcome) => saveLanguage(language, onOutcome),
      (error) => {
        setLoading(false);
        // Another language builds the whole app anew, and this screen is gone. The same one doesn't.
        if (!error && language === locale) navigation.pop();
      },
    );
  }

  return (
    <HeaderPage
      title={formatMessage(messages.language)}
      mainActionText={formatMessage(messages.save)}
      onRightPress={changeLanguage}
    >
      <ScrollView contentContainerStyle={styles.list}>
        {appLocales.map((code) => (
          <RadioButton
            key={code}
            id={code}
            text={ownName(code)}
            checked={code === chosen}
            onChange={choose}
          />
        ))}
      </ScrollView>
      <LoadingOverlay visible={isLoading} text={formatMessage(messages.changingLangMessage)} />
    </HeaderPage>
  );
});

/** What its speakers call the language, in the dialect that stands for it. */
function ownName(code: AppLocale): string {
  const dialect = languageTable['primary-dialects'][code] ?? code;
  return languageTable['language-names'][dialect]?.[0] ?? code;
}

const styles = StyleSheet.create({
  list: {
    paddingHorizontal: Layout.scalableHeight(16),
    paddingVertical: Layout.scalableHeight(8),
  },
});
