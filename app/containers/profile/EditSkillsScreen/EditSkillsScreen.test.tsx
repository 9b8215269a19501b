import { fireEvent, screen } from '@testing-library/react-native';

import { currentAccountSelector } from 'app/data/accounts/selectors';
import { openScreen } from '../../../../tests/support/openScreen';

const press = (text: string) => fireEvent.press(screen.getByText(text));

it('adds skills that are new, removes others, saves the one still in the field too, and nobody loses any', async () => {
  const { state, wait, world } = await openScreen('EditSkillsScreen');
  const there = world.db.accounts.get(currentAccountSelector(state())._id!);
  there.skills = [...there.skills, 'Sewing']; // with another device
  const input = () => screen.getByLabelText('Add a new skill');
  for (const [text, problem] of [
    ['  '],
    [' kaizen ', 'Skill already exists'],
    ['C>', "Remove the '>' character to continue"],
  ]) {
    fireEvent.changeText(input(), text);
    if (problem) screen.getByText(problem);
    fireEvent(input(), 'submitEditing');
    press('Add');
    expect(input().props.value).toBe(text);
  }
  fireEvent.changeText(input(), ' fORKlift ');
  fireEvent(input(), 'submitEditing');
  expect(input().props.value).toBe('');
  fireEvent.press(screen.getByLabelText('Remove Welding'));
  fireEvent.changeText(input(), 'crane');
  press('Save');
  const skills = ['Kaizen', 'First aid', 'FORKlift', 'Crane'];
  expect(currentAccountSelector(state()).skills).toEqual(skills);
  await wait();
  expect(there.skills).toEqual([...skills, 'Sewing']);
  expect(currentAccountSelector(state()).skills).toEqual(there.skills);
});

it('asks whoever leaves with another list, and nobody else', async () => {
  const { goBack, wait, shown } = await openScreen('EditSkillsScreen');
  fireEvent.press(screen.getByLabelText('Remove First aid'));
  goBack();
  await wait(500);
  screen.getByText('Discard changes');
  fireEvent.changeText(screen.getByLabelText('Add a new skill'), 'first aid');
  press('Add');
  goBack();
  expect(shown().routeName).toBe('Main');
});

it('a second tap removes no skill that has moved up below the finger', async () => {
  await openScreen('EditSkillsScreen');
  const here = { nativeEvent: { pageX: 100, pageY: 100 } };
  fireEvent.press(screen.getByLabelText('Remove Kaizen'), here);
  fireEvent.press(screen.getByLabelText('Remove First aid'), here);
  screen.getByText('First aid');
});
