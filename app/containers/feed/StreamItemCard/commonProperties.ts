import type { IntlShape } from 'react-intl';

import { idOf, recordOf } from 'app/data/framework';
import type { Tesk, TeskKind } from 'app/data/teskKinds';
import { DAY_FORMAT } from 'app/utils/dates';

/** What the cards of both kinds show alike. */
export const commonProperties = (kind: TeskKind, item: Tesk, intl: IntlShape) => ({
  ownerPhoto: idOf(recordOf(kind.ownerOf(item))?.photo),
  image: kind.pictureOf(item),
  creationDate: item.createdAt ? intl.formatDate(item.createdAt, DAY_FORMAT) : '',
  title: item.name,
  teskCondition: kind.statusOf(item),
  liked: Boolean(item.likedByMe),
  totalLikes: numberOf(item.totalLikes),
  totalShares: numberOf(item.totalShares),
});

export const numberOf = (value: unknown) => Number(value) || 0;
