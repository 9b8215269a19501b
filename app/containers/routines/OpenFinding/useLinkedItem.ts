import type { Finding } from 'app/data/findings/types';
import type { Read } from 'app/data/framework';
import { improvementIdeaKind, quickActionKind } from 'app/data/teskKinds';
import type { NewFromFindingParams } from 'app/services/navigation/routeParams';
import { useNavigation } from 'app/services/navigation/useNavigation';
import { getStore } from 'app/state/store';

const kinds = { QuickAction: quickActionKind, ImprovementIdea: improvementIdeaKind };

/** Opens the item that a finding has become. */
export function useLinkedItem() {
  const { navigate } = useNavigation();
  return (
    { teskType, teskId }: Pick<Read<Finding>, 'teskType' | 'teskId'>,
    params?: NewFromFindingParams,
  ) => {
    const kind = teskType && kinds[teskType];
    if (!kind || !teskId) return;
    getStore().dispatch(kind.setActive(teskId));
    navigate(kind.view, params);
  };
}
