import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useIntl } from 'react-intl';

import { Button } from 'app/components/Button/Button';
import { update } from 'app/data/accounts/actions';
import { currentAccountSelector } from 'app/data/accounts/selectors';
import { idOf } from 'app/data/framework';
import { fetchOrganizationTree } from 'app/state/appState/actions';
import { useActions, useShallowEqualSelector } from 'app/state/hooks';
import { isOffline } from 'app/state/network/selectors';
import type { RootState } from 'app/state/store';
import { Layout } from 'app/utils/layout';
import { messageScope } from 'app/utils/messages';
import type { Id } from 'app/utils/types';

import { AccountLocationPickerField } from './AccountLocationPickerField';
import { businessUnits, countries, isLoading, sites, type LocationOption } from './selectors';

const messages = messageScope('tovima.containers.AccountLocation', {
  businessUnitLabel: 'Business Unit',
  countryLabel: 'Country',
  siteLabel: 'Site',
  continueButton: 'Continue',
});

interface Props {
  /** The account has its place now. */
  onSuccess: () => void;
  onLoadingChange: (isLoading: boolean) => void;
}

interface Chosen {
  businessUnit: Id | null;
  country: Id | null;
  site: Id | null;
}

/** Where somebody works: each choice decides what the next one offers. */
export function AccountLocation({ onSuccess, onLoadingChange }: Props) {
  const { formatMessage } = useIntl();
  const account = useShallowEqualSelector(currentAccountSelector);
  const stored = {
    businessUnit: idOf(account.businessUnit) ?? '',
    country: idOf(account.country) ?? '',
    site: idOf(account.site) ?? '',
  };
  const [chosen, choose] = useChoice(stored);
  const { loading, offline, units, countryOptions, siteOptions } = useShallowEqualSelector({
    loading: isLoading,
    offline: isOffline,
    units: businessUnits,
    countryOptions: (state: RootState) => countries(state, chosen.businessUnit),
    siteOptions: (state: RootState) => sites(state, chosen.country),
  });
  const { fetchTree, save } = useActions({ fetchTree: fetchOrganizationTree, save: update });

  useEffect(() => void fetchTree(), [fetchTree]);
  useEffect(() => onLoadingChange(loading), [onLoadingChange, loading]);

  return (
    <View style={styles.form}>
      <AccountLocationPickerField
        label={formatMessage(messages.businessUnitLabel)}
        options={toPickerOptions(units)}
        value={chosen.businessUnit}
        disabled={loading}
        isLoading={units.length === 0 && !offline}
        onChange={(businessUnit) => choose({ businessUnit, country: null, site: null })}
      />
      <AccountLocationPickerField
        label={formatMessage(messages.countryLabel)}
        options={toPickerOptions(countryOptions)}
        value={chosen.country}
        disabled={loading || !chosen.businessUnit}
        onChange={(country) => choose({ ...chosen, country, site: null })}
      />
      <AccountLocationPickerField
        label={formatMessage(messages.siteLabel)}
        options={toPickerOptions(siteOptions)}
        value={chosen.site}
        disabled={loading || !chosen.country}
        onChange={(site) => choose({ ...chosen, site })}
      />
      <Button
        fluid
        testID="accountLocation-button-goToStream"
        title={formatMessage(messages.continueButton)}
        disabled={loading || !chosen.businessUnit || !chosen.country || !chosen.site}
        onPress={() => save(account._id!, chosen, { onSuccess })}
      />
    </View>
  );
}

/** Follows the stored place whenever that changes. */
function useChoice(stored: Chosen) {
  const key = Object.values(stored).join(' ');
  const [followed, follow] = useState(key);
  const [chosen, choose] = useState(stored);
  if (followed !== key) {
    follow(key);
    choose(stored);
  }
  return [chosen, choose] as const;
}

const toPickerOptions = (options: LocationOption[]) =>
  options.map(({ id, name }) => ({ value: id, label: name }));

const styles = StyleSheet.create({
  form: { gap: Layout.scalableHeight(16) },
});
