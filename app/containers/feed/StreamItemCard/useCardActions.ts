import type { TeskCardProps } from 'app/components/TeskFeedCard/TeskFeedCard';
import { idOf } from 'app/data/framework';
import type { TeskKind } from 'app/data/teskKinds';
import { runIfSynced } from 'app/services/guards';
import { useNavigation } from 'app/services/navigation/useNavigation';
import { setAccountIdForProfile } from 'app/state/appState/actions';
import { getStore } from 'app/state/store';
import { Reporter, TESK_LIKE } from 'app/utils/reporter';
import type { Id } from 'app/utils/types';

type CardActions = Required<
  Pick<
    TeskCardProps,
    'onPress' | 'onOwnerPress' | 'onLikePress' | 'onCommentPress' | 'onSharePress'
  >
>;

/** They read the item when they are pressed, so that a change of it makes none of them anew. */
export function useCardActions(kind: TeskKind, id: Id): CardActions {
  const navigation = useNavigation();
  const { dispatch, getState } = getStore();

  const open = (route: TeskKind['view' | 'commentsView' | 'shareView'], present = id) => {
    dispatch(kind.setActive(present));
    navigation.navigate(route);
  };

  return {
    onPress: () => open(kind.view),
    onOwnerPress() {
      if (navigation.state.routeName === 'ProfileScreen') return;
      const item = kind.byId(getState(), id);
      dispatch(setAccountIdForProfile(idOf(item && kind.ownerOf(item))));
      navigation.navigate('ProfileScreen');
    },
    onLikePress: () =>
      runIfSynced(id, (present) => {
        const item = kind.byId(getState(), present);
        if (!item) return;
        void Reporter.track(TESK_LIKE, {
          cycle: kind.stageOf(item),
          isLiked: !item.likedByMe,
          status: 'success',
          teskType: kind.type,
        });
        dispatch(item.likedByMe ? kind.unlike(present) : kind.like(present));
      }),
    onCommentPress: () => runIfSynced(id, (present) => open(kind.commentsView, present)),
    onSharePress: () => runIfSynced(id, (present) => open(kind.shareView, present)),
  };
}
