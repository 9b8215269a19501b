import { useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { AccountChip } from 'app/components/AccountChip/AccountChip';
import type { Account } from 'app/data/accounts/types';
import type { Read } from 'app/data/framework';
import { Layout } from 'app/utils/layout';
import type { Id } from 'app/utils/types';

interface Props {
  accounts: Read<Account>[];
  onRemove: (id: Id) => void;
}

/** Whom one has chosen so far, the last one in view. */
export function ChosenAccounts({ accounts, onRemove }: Props) {
  const row = useRef<ScrollView>(null);
  if (accounts.length === 0) return null;
  return (
    <ScrollView
      ref={row}
      horizontal
      onContentSizeChange={() => row.current?.scrollToEnd()}
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      style={styles.row}
      contentContainerStyle={styles.chips}
    >
      {accounts.map((account) => (
        <View key={account._id} style={styles.chip}>
          <AccountChip account={account} showClose onCloseIconPress={() => onRemove(account._id)} />
        </View>
      ))}
    </ScrollView>
  );
}

const gap = Layout.scalableHeight(8);

const styles = StyleSheet.create({
  row: { flexGrow: 0 },
  chips: { gap, paddingHorizontal: 2 * gap, paddingVertical: gap },
  // However long a name is, its close button can be seen.
  chip: { maxWidth: Layout.vw(80) },
});
