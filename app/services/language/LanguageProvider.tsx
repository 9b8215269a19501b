import { useEffect, useState, type ReactElement } from 'react';
import { RawIntlProvider } from 'react-intl';

import { currentLanguage } from 'app/data/accounts/selectors';
import { setTextLanguage } from 'app/platform/device';
import { NavigationService } from 'app/services/navigation/navigationService';
import { useShallowEqualSelector } from 'app/state/hooks';
import { firstSubtag } from 'app/state/language/firstSubtag';
import { messagesOf, messagesUnderWay } from 'app/translations';
import { setDateLanguage } from 'app/utils/dates';
import { IntlService } from 'app/utils/intlService';

interface Props {
  /** Stands in for the app while a browser fetches the language. */
  loading?: ReactElement;
  children: ReactElement;
}

/** Everything beneath it is built anew when the language changes, so no text stays in the old one. */
export function LanguageProvider({ loading, children }: Props) {
  const chosen = useOnceFree(languageOf(useShallowEqualSelector(currentLanguage)));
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
function useOnceFree(wanted: string): string {
  const [used, change] = useState(wanted);
  const mustWait = wanted !== used && isInUse();
  if (wanted !== used && !mustWait) change(wanted);
  useEffect(() => {
    if (!mustWait) return undefined;
    const look = () => {
      if (!isInUse()) change(wanted);
    };
    // Later: a new item shows the tabs for a moment before its own view.
    return NavigationService.watch(() => setTimeout(look));
  }, [mustWait, wanted]);
  return used;
}

/** Whoever chooses the language on this device wants to see it at once. */
const isInUse = () => NavigationService.isInUse() && !NavigationService.isShown('LanguageScreen');

/** Not by `Suspense`, which would keep its stand-in on the screen for a third of a second at least. */
function OnceFetched({ locale, loading, children }: Props & { locale: string }) {
  const [isFetched, setFetched] = useState(() => !messagesUnderWay(locale));
  useEffect(() => {
    // It may have come since the line above.
    void Promise.resolve(messagesUnderWay(locale)).then(() => setFetched(true));
  }, [locale]);
  return isFetched ? children : loading;
}

/** What is no code at all, such as "Español", would break every formatter. */
function languageOf(code: unknown): string {
  const language = firstSubtag(String(code));
  return /^([a-z]{2,3}|[a-z]{5,8})$/i.test(language) ? language : 'en';
}

function Speaking({ locale, children }: { locale: string; children: ReactElement }) {
  // Before the first child renders, which may already show a date.
  const [intl] = useState(() => {
    setDateLanguage(locale);
    IntlService.init({ locale, messages: messagesOf(locale) });
    return IntlService.getIntl();
  });
  useEffect(() => setTextLanguage(locale), [locale]);
  return <RawIntlProvider value={intl}>{children}</RawIntlProvider>;
}
