import { useState } from 'react';

import { SearchBar } from './SearchBar';

function Search({ start = '', showFilters = false }) {
  const [term, setTerm] = useState(start);
  return <SearchBar searchTerm={term} showFilters={showFilters} onChangeSearchTerm={setTerm} />;
}

export const gallery = {
  Empty: <Search />,
  'With a term and filters': <Search showFilters start="Arbeitsplatzsicherheit" />,
};
