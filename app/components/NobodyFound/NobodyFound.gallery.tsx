import type { ListState } from 'app/components/NoRows/listState';

import { NobodyFound } from './NobodyFound';

const known = (state: ListState) => ({ state, retry: () => {} });

export const gallery = {
  Default: <NobodyFound found={known('answered')} terms="Hannelore von der Heide" />,
  'Still searching': <NobodyFound found={known('asked')} terms="Hannelore" />,
  'Search failed': <NobodyFound found={known('failed')} terms="Hannelore" />,
};
