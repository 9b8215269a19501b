import { useIntl } from 'react-intl';

import { PictureNotice } from 'app/components/PictureNotice/PictureNotice';
import { NoUserFoundIllustration } from 'app/illustrations/NoUserFoundIllustration';
import { messageScope, type MessageDescriptor } from 'app/utils/messages';

const messages = messageScope('tovima.containers.AddTeskTeam', {
  noResults: 'No user found',
  searchTermNoResult: 'Sorry, we couldn’t find any result matching “{searchTerm}”.',
});

interface Props {
  terms: string;
  texts?: Record<'noResults' | 'searchTermNoResult', MessageDescriptor>;
}

/** In place of a list of people, when nobody matches what was typed. */
export function NobodyFound({ terms, texts = messages }: Props) {
  const { formatMessage } = useIntl();
  return (
    <PictureNotice
      Picture={NoUserFoundIllustration}
      pictureSize={157}
      title={formatMessage(texts.noResults)}
      message={formatMessage(texts.searchTermNoResult, {
        searchTerm: terms,
        searchInputText: terms,
      })}
    />
  );
}
