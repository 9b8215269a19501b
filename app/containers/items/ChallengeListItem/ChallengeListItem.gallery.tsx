import { useState } from 'react';

import { ChallengeListItem } from './ChallengeListItem';

const photo =
  'data:image/svg+xml,<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 9 9"><circle fill="teal" cx="4" cy="4" r="9"/></svg>';
const challenges = {
  'Zero accidents': photo,
  'One way of working': '',
  'Arbeitsplatzsicherheitsüberprüfungen und Verbesserungsvorschläge aller Niederlassungen in Süddeutschland und Österreich':
    photo,
};

function Choice() {
  const [selected, select] = useState('Zero accidents');
  return Object.entries(challenges).map(([name, imageURL]) => (
    <ChallengeListItem
      key={name}
      endDate="Ends in 20 days"
      name={name}
      imageURL={imageURL}
      selected={name === selected}
      onPress={() => select(name)}
    />
  ));
}

export const gallery = {
  'To choose from': <Choice />,
  'In a row of settings': (
    <ChallengeListItem
      hideBottomLine
      noPaddingLeft
      endDate="Closed 3 months ago"
      name="Zero accidents"
      imageURL={photo}
      onPress={() => {}}
    />
  ),
};
