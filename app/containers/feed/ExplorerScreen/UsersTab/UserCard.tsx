import { StyleSheet } from 'react-native';

import { Card } from 'app/components/Card/Card';
import { UserListItem } from 'app/components/UserListItem/UserListItem';
import { accountsSelector } from 'app/data/accounts/selectors';
import { useNavigation } from 'app/services/navigation/useNavigation';
import { setAccountIdForProfile } from 'app/state/appState/actions';
import { useActions, useShallowEqualSelector } from 'app/state/hooks';
import { getUserFullName } from 'app/utils/getUserFullName';
import { Layout } from 'app/utils/layout';
import type { Id } from 'app/utils/types';

/** Opens somebody's profile. */
export function UserCard({ id }: { id: Id }) {
  const navigation = useNavigation();
  const showInProfile = useActions(setAccountIdForProfile);
  const account = useShallowEqualSelector((state) => accountsSelector(state)[id]);
  if (!account) return null;
  return (
    <Card style={styles.card}>
      <UserListItem
        id={id}
        name={getUserFullName(account, { fallbackToEmail: false })}
        email={account.email}
        photo={account.photo}
        onPress={() => {
          showInProfile(id);
          navigation.navigate('ProfileScreen');
        }}
      />
    </Card>
  );
}

const styles = StyleSheet.create({ card: { marginBottom: Layout.scalableHeight(8) } });
