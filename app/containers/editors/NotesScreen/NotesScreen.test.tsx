import { act, fireEvent, screen } from '@testing-library/react-native';

import { saveSingle } from 'app/data/tesks/actions';
import { NavigationService } from 'app/services/navigation/navigationService';
import type { NotesParams } from 'app/services/navigation/routeParams';
import type { RootState } from 'app/state/store';

import { seedId } from '../../../../backend/seed/ids';
import { openScreen } from '../../../../tests/support/openScreen';

async function open(params: NotesParams) {
  const onSave = jest.fn();
  const opened = await openScreen('TeskNotes', { onSave, ...params });
  return { ...opened, onSave, isOpen: () => opened.shown().routeName === 'TeskNotes' };
}

const write = (text: string) => fireEvent.changeText(screen.getByLabelText('Notes'), text);
const press = (text: string) => fireEvent.press(screen.getByText(text));
const back = () => fireEvent.press(screen.getByLabelText('Back'));

it('hands back what was written as it is, an emptied text too', async () => {
  const { onSave } = await open({ value: 'Ask Bernd' });
  press('Save');
  write('  Ask Bernd\n');
  press('Save');
  write('');
  press('Save');
  expect(onSave.mock.calls).toEqual([
    ['  Ask Bernd\n', 'Ask Bernd'],
    ['', 'Ask Bernd'],
  ]);
});

it.each([
  ['unchanged notes', 'Ask Bernd'],
  ['emptied notes', ' \n'],
])('closes at once with %s', async (_, text) => {
  const { isOpen, onSave } = await open({ value: 'Ask Bernd' });
  write('Something else');
  write(text);
  back();
  expect(isOpen()).toBe(false);
  expect(onSave).not.toHaveBeenCalled();
});

it('never saves what the back end refuses, also not while closing', async () => {
  const { isOpen, onSave } = await open({});
  write('Pressure > 5 bar, < 9 bar');
  screen.getByText("Remove the '>' character to continue");
  press('Save');
  back();
  press('Save and close');
  expect(onSave).not.toHaveBeenCalled();
  expect(isOpen()).toBe(true);
  back();
  press('Discard changes');
  expect(isOpen()).toBe(false);
});

it('can only be read where the item can', async () => {
  await open({ readOnly: true });
  expect(screen.queryByText('Save')).toBeNull();
  expect(screen.getByPlaceholderText('There are no notes to show').props.editable).toBe(false);
});

it('takes in what a colleague has just written, but never replaces what is being typed', async () => {
  const id = seedId('idea', 1);
  const newest = (state: RootState) => state.data.tesks[id]?.notes;
  const { onSave, run } = await open({ value: 'Ask Bernd', newest });
  await run(saveSingle({ _id: id, notes: 'Ask Bernd\nSeal ordered' }));
  screen.getByDisplayValue('Ask Bernd\nSeal ordered');
  write('Ask Carla\nSeal ordered');
  await run(saveSingle({ _id: id, notes: 'Somebody else’s' }));
  press('Save');
  expect(onSave).toHaveBeenCalledWith('Ask Carla\nSeal ordered', 'Ask Bernd\nSeal ordered');
});

it.each([
  ['a colleague has added', 'Ask Bernd\nSeal ordered', 'Ask Carla\nSeal ordered'],
  ['was given up', '', 'Ask Carla'],
])('goes on with what was being written, and shows what %s since', async (_, value, text) => {
  const { onSave, wait } = await open({ item: 'idea', value: 'Ask Bernd' });
  write('Ask Carla');
  act(() => NavigationService.navigate({ routeName: 'Main' }));
  const params = { item: 'idea', value, onSave };
  act(() => NavigationService.navigate({ routeName: 'TeskNotes', params }));
  await wait();
  screen.getByDisplayValue(text);
  press('Save');
  expect(onSave).toHaveBeenCalledWith(text, value);
});
