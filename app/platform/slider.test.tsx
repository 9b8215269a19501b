import { fireEvent, render, screen } from '@testing-library/react-native';

import { Slider } from './slider';

const at = (pageX: number, pageY: number) => ({ nativeEvent: { pageX, pageY } });

it('a list that is scrolled with a finger on the thumb sets no value, a slide, a tap and a screen reader do', () => {
  const onChange = jest.fn();
  const scale = { minimum: 0, maximum: 10, value: 0, color: 'blue', accessibilityLabel: 'Order' };
  render(<Slider {...scale} onChange={onChange} />);
  const slider = screen.getByLabelText('Order');

  fireEvent(slider, 'touchStart', at(20, 300));
  fireEvent(slider, 'touchMove', at(23, 290));
  fireEvent(slider, 'slidingComplete', 0);
  fireEvent(slider, 'touchMove', at(60, 250));
  expect(onChange).not.toHaveBeenCalled();
  fireEvent(slider, 'touchEnd', at(60, 250));
  fireEvent(slider, 'valueChange', 1);

  fireEvent(slider, 'touchStart', at(20, 300));
  fireEvent(slider, 'touchMove', at(40, 305));
  fireEvent(slider, 'valueChange', 2);
  fireEvent(slider, 'touchMove', at(42, 380));
  fireEvent(slider, 'slidingComplete', 3);
  fireEvent(slider, 'touchStart', at(20, 300));
  fireEvent(slider, 'slidingComplete', 0);
  expect(onChange.mock.calls.flat()).toEqual([1, 2, 3, 0]);
});
