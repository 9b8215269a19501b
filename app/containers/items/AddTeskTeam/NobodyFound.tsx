import { useIntl } from 'react-intl';

import { PictureNotice } from 'app/components/PictureNotice/PictureNotice';
import { NoUserFoundIllustration } from 'app/illustrations/NoUserFoundIllustration';
import type { MessageDescriptor } from 'app/utils/messages';

import { messages } from './messages';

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
