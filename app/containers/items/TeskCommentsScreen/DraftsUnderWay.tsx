import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { CommentCard } from 'app/components/commentCard/CommentCard';
import { accountsSelector, currentAccountSelector } from 'app/data/accounts/selectors';
import type { CommentDraft } from 'app/data/comments/actions';
import { useShallowEqualSelector } from 'app/state/hooks';
import { dayjs } from 'app/utils/dates';
import { getUserFullName } from 'app/utils/getUserFullName';
import { Layout } from 'app/utils/layout';
import { Theming } from 'app/utils/theming';

/** What was just written shows at once, faded until the back end has it. */
export function DraftsUnderWay({ drafts }: { drafts: CommentDraft[] }) {
  const { accounts, me } = useShallowEqualSelector({
    accounts: accountsSelector,
    me: currentAccountSelector,
  });
  const commenter = { id: me._id, name: getUserFullName(me), photo: me.photo ?? null };
  return drafts.map((draft, i) => (
    <View key={i} aria-busy style={styles.draft}>
      <View style={styles.card}>
        <CommentCard
          commentId=""
          comment={draft.content}
          accounts={draft.accounts.flatMap((id) => accounts[id] ?? [])}
          commenter={commenter}
          commentedAt={dayjs().fromNow()}
          photo={commenter.photo}
          currentAccount={me}
          canShowOptions={false}
          onReply={() => {}}
        />
      </View>
      <ActivityIndicator size="large" color={Theming.color.blue[300]} style={styles.spinner} />
    </View>
  ));
}

const margin = Layout.scalableHeight(12);

const styles = StyleSheet.create({
  draft: { pointerEvents: 'none' },
  card: { opacity: 0.5 },
  spinner: { position: 'absolute', top: margin, right: margin },
});
