import { useEffect, useState, type ReactElement } from 'react';
import { RawIntlProvider, type IntlShape } from 'react-intl';

import { currentLanguage } from 'app/data/accounts/selectors';
import { setTextLanguage } from 'app/platform/device';
import { onLifecycleChange } from 'app/platform/lifecycle';
import { NavigationService } from 'app/services/navigation/navigationService';
import { useShallowEqualSelector } from 'app/state/hooks';
import { firstSubtag } from 'app/state/language/firstSubtag';
import { appLocaleOf, fetchCatalog, translationMessages, type AppLocale } from 'app/translations';
import { setDateLanguage } from 'app/utils/dates';
import { IntlService } from 'app/utils/intlService';

interface Props {
  /** Stands in for the app while a browser fetches the language. */
  loading?: ReactElement;
  children: ReactElement;
}

/** All that is inside is built anew when the language changes, so that no text stays in the old language. */
export function LanguageProvider({ loading, children }: Props) {
  const chosen = useOnceFree(appLocaleOf(firstSubtag(useShallowEqualSelector(currentLanguage))));
  return (
    <OnceFetched key={chosen} locale={chosen} loading={loading}>
      <Speaking locale={chosen}>{children}</Speaking>
    </OnceFetched>
  );
}

/**
 * A language that was chosen on another device waits until the person is back at the tabs: as all is built
 * anew, they would lose their place, and what they are typing there.
 */
function useOnceFree(wanted: AppLocale): AppLocale {
  const [used, change] = useState(wanted);
  const mustWait = wanted !== used && isInUse();
  if (wanted !== used && !mustWait) change(wanted);
  useEffect(() => {
    if (!mustWait) return undefined;
    const look = () => {
      if (!isInUse()) change(wanted);
    };
    // Not at once: on the way to a new item's view the tabs show for a moment.
    return NavigationService.watch(() => setTimeout(look));
  }, [mustWait, wanted]);
  return used;
}

/** Whoever chooses the language on this device wants to see it at once. */
const isInUse = () => NavigationService.isInUse() && !NavigationService.isShown('LanguageScreen');

/** Waits for the texts without `Suspense`, which would show `loading` for a third of a second at least. */
function OnceFetched({ locale, loading, children }: Props & { locale: AppLocale }) {
  const [isFetched, setFetched] = useState(() => !fetchCatalog(locale));
  useEffect(() => {
    // The catalog may have come since the first drawing.
    void Promise.resolve(fetchCatalog(locale)).then(() => setFetched(true));
  }, [locale]);
  return isFetched ? children : loading;
}

function Speaking({ locale, children }: { locale: AppLocale; children: ReactElement }) {
  // Texts that couldn't be fetched show in English, and so does all that is written among them.
  const [shown] = useState(() => (fetchCatalog(locale) ? 'en' : locale));
  // Before the first child renders, which may already show a date.
  const [intl, setIntl] = useState(() => formatterOf(shown));
  useEffect(() => setTextLanguage(shown), [shown]);
  useEffect(() => {
    let offset = new Date().getTimezoneOffset();
    return onLifecycleChange(() => {
      const present = new Date().getTimezoneOffset();
      // What shows a date already shows another one after a journey.
      if (present !== offset) setIntl(formatterOf(shown));
      offset = present;
    });
  }, [shown]);
  return <RawIntlProvider value={intl}>{children}</RawIntlProvider>;
}

function formatterOf(language: AppLocale): IntlShape {
  setDateLanguage(language);
  IntlService.init({ locale: language, messages: translationMessages[language] });
  return IntlService.getIntl();
}
