import { useIntl } from 'react-intl';

import type { KnownList } from 'app/components/NoRows/listState';
import { NoRows } from 'app/components/NoRows/NoRows';
import { PictureNotice } from 'app/components/PictureNotice/PictureNotice';
import { NoUserFoundIllustration } from 'app/illustrations/NoUserFoundIllustration';
import { messageScope, type MessageDescriptor } from 'app/utils/messages';

const messages = messageScope('tovima.containers.AddTeskTeam', {
  noResults: 'No user found',
  searchTermNoResult: 'Sorry, we couldn’t find any result matching “{searchTerm}”.',
});

interface Props {
  /** What came of looking for them. */
  found: KnownList;
  terms: string;
  texts?: Record<'noResults' | 'searchTermNoResult', MessageDescriptor>;
}

/** In place of a list of people, while nobody in it matches what was typed. */
export function NobodyFound({ found, terms, texts = messages }: Props) {
  const { formatMessage } = useIntl();
  return (
    <NoRows
      showsLoading
      list={found}
      emptyState={
        <PictureNotice
          Picture={NoUserFoundIllustration}
          pictureSize={157}
          title={formatMessage(texts.noResults)}
          message={formatMessage(texts.searchTermNoResult, {
            searchTerm: terms,
            searchInputText: terms,
          })}
        />
      }
    />
  );
}
