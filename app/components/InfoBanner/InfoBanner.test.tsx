import { fireEvent, render, screen } from '@testing-library/react-native';

import { Banner } from 'app/components/Banner/Banner';

import { InfoBanner } from './InfoBanner';

const kinds = {
  InfoBanner: (props: object) => <InfoBanner message="Notice" {...props} />,
  Banner: (props: object) => <Banner visible iconName="pause" message="Notice" {...props} />,
};

describe.each(Object.entries(kinds))('%s', (_, draw) => {
  test('its whole body answers for its only action', () => {
    const onPress = jest.fn();
    render(draw({ actions: [{ text: 'Go', onPress }] }));
    fireEvent.press(screen.getByText('Notice'));
    expect(onPress).toHaveBeenCalledTimes(1);
    fireEvent.press(screen.getByText('Go'));
    expect(onPress).toHaveBeenCalledTimes(2);
  });

  test('of two actions only the buttons answer', () => {
    const [first, second] = [jest.fn(), jest.fn()];
    render(
      draw({
        actions: [
          { text: 'First', onPress: first },
          { text: 'Second', onPress: second },
        ],
      }),
    );
    fireEvent.press(screen.getByText('Notice'));
    const button = screen.getByRole('button', { name: 'Second' });
    expect(button).toBeEnabled();
    fireEvent.press(button);
    expect([first, second].map((action) => action.mock.calls.length)).toEqual([0, 1]);
  });
});
