import type { Challenge } from 'app/data/challenges/types';
import type { ChallengeRecord } from '../database';
import { itemsOf } from '../items';
import type { View } from '../view';
import { embedAccount } from './accounts';
import {
  embedBusinessUnit,
  embedCountry,
  embedObjective,
  embedSite,
  embedSiteAttribute,
} from './places';

export function embedChallenge(view: View, challenge: ChallengeRecord): Challenge {
  const { id, photo } = challenge;
  const countries = challenge.countries.map((country) => embedCountry(view, country));
  const sites = challenge.sites.map((site) => embedSite(view, site));
  const photoIn = (size: string) => `${view.host}/challenge-photos/${id}/${size}`;
  return {
    _id: id,
    ...challenge,
    rewards: null,
    results: null,
    photo: photo
      ? {
          localPath: photoIn('full'),
          localMiniPath: photoIn('mini'),
          localSmallPath: photoIn('small'),
          localMediumPath: photoIn('medium'),
        }
      : null,
    tesksCount: itemsOf(view.db, challenge.organization).filter((item) => item.challenge === id)
      .length,
    objectives: challenge.objectives.map((objective) => embedObjective(view, objective)),
    siteAttributes: challenge.siteAttributes.map((tag) => embedSiteAttribute(view, tag)),
    account: embedAccount(view, challenge.account),
    businessUnit: embedBusinessUnit(view, challenge.businessUnit),
    businessUnits: challenge.businessUnits.map((unit) => embedBusinessUnit(view, unit)),
    countries,
    sites,
    country: countries[0]!,
    site: sites[0]!,
  };
}
