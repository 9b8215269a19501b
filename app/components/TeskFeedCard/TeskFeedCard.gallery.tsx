import { useState } from 'react';

import { AppValues } from 'app/utils/appValues';

import { Padded } from '../../../tests/gallery/Padded';
import { picture } from '../../../tests/gallery/picture';
import { TeskFeedCard, type TeskCardProps } from './TeskFeedCard';
import { TeskStatusPill } from './TeskStatusPill';

const nothing = () => {};

function Card(given: Partial<TeskCardProps>) {
  const [liked, setLiked] = useState(false);
  return (
    <TeskFeedCard
      id="oil"
      ownerName="Anna Berger"
      ownerPhoto={picture('teal')}
      creationDate="Jan 04, 2027"
      title="A tray under the press keeps the oil off the floor"
      teskTypeText="Improvement Idea"
      image={picture()}
      teskCondition="inProgress"
      status="In Progress"
      score="12 points"
      liked={liked}
      totalLikes={4 + Number(liked)}
      totalComments={12}
      totalShares={1}
      onPress={nothing}
      onOwnerPress={nothing}
      onLikePress={() => setLiked(!liked)}
      onCommentPress={nothing}
      onSharePress={nothing}
      {...given}
    />
  );
}

export const gallery = {
  'In progress': <Card />,
  'Long texts, no pictures, all marks': (
    <Card
      ownerName="Maximiliane-Charlotte von Hohenstein-Waldenburg zu Schillingsfürst"
      ownerPhoto={null}
      image={null}
      title="Qualitätsmanagementbeauftragte der Werkzeuginstandhaltung prüfen jede Woche alle Pressen in Halle 3 und 4 und schreiben auf, was fehlt"
      teskTypeText="Verbesserungsvorschlag"
      isHighlighted
      isFinanciallyValidated
      status="Validated"
      score="1,250 points"
    />
  ),
  'Not yet sent, without counters': <Card isSyncPending hideFooter />,
  'The status of an item': (
    <Padded backgroundColor="grey">
      {[...AppValues.teskConditions, 'unheard of'].map((condition) => (
        <TeskStatusPill
          key={condition}
          teskCondition={condition}
          status={condition}
          score="1 point"
        />
      ))}
      <TeskStatusPill isValidated isHighlighted teskCondition="failed" status="Validated" />
    </Padded>
  ),
};
