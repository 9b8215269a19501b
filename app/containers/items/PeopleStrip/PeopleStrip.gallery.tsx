import { useState } from 'react';

import { PeopleStrip } from './PeopleStrip';

const names = ['Hugo Hansen', 'Hannelore von der Heide-Kaltenbrunn', 'Олена Коваленко'];

function Strip({ chosen = [] as string[] }) {
  const [people, setPeople] = useState(chosen.map((name) => ({ id: name, name })));
  const [terms, setTerms] = useState('');
  return (
    <PeopleStrip
      people={people}
      onRemove={(id) => setPeople(people.filter((person) => person.id !== id))}
      placeholder="Start typing name or email"
      terms={terms}
      onChangeTerms={setTerms}
    />
  );
}

export const gallery = {
  Nobody: <Strip />,
  One: <Strip chosen={names.slice(0, 1)} />,
  'More than fit': <Strip chosen={names} />,
};
