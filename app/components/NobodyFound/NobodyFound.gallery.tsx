import type { ListState } from 'app/components/NoRows/listState';

import { NobodyFound } from './NobodyFound';

const found = (state: ListState) => ({ state, retry: () => {} });

export const gallery = {
  Default: <NobodyFound found={found('answered')} terms="Hannelore von der Heide" />,
  'Still searching': <NobodyFound found={found('asked')} terms="Hannelore" />,
  'Search failed': <NobodyFound found={found('failed')} terms="Hannelore" />,
};
