import { fireEvent, render, screen } from '@testing-library/react-native';

import type { Navigation } from 'app/services/navigation/types';
import { NavigationContext } from 'app/services/navigation/useNavigation';

import { inEnglish } from '../../../tests/support/inEnglish';
import { NotFoundComponent } from './NotFoundComponent';

const navigation = { isFocused: () => false, addListener: () => ({ remove: () => {} }) };

test.each([[undefined], [jest.fn()]])(
  'closing leaves the screen, unless told otherwise',
  (onClose) => {
    const pop = jest.fn();
    render(
      inEnglish(
        <NavigationContext value={{ ...navigation, pop } as unknown as Navigation}>
          <NotFoundComponent title="No such team" onClose={onClose} />
        </NavigationContext>,
      ),
    );
    screen.getByText('No such team');
    screen.getByText('The content you are looking for have been removed');
    fireEvent.press(screen.getByRole('button', { name: 'Close' }));
    expect([pop.mock.calls.length, onClose?.mock.calls.length ?? 0]).toEqual(
      onClose ? [0, 1] : [1, 0],
    );
  },
);
