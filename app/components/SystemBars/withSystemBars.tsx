import type { ComponentType } from 'react';

import { wrapScreen } from 'app/utils/wrapScreen';

import { setNavigationBarStyle, setStatusBarStyle, type BarStyle } from './paint';

export interface InjectedProps {
  setStatusBarStyle: (style?: BarStyle) => void;
  setNavigationBarStyle: (style?: BarStyle) => void;
}

/** For a screen that paints the bars at moments of its own; others say `useSystemBars()`. */
export function withSystemBars<Props extends object>(Screen: ComponentType<Props & InjectedProps>) {
  const WithSystemBars = (props: Props) => <Screen {...props} {...setters} />;
  return wrapScreen(WithSystemBars, Screen);
}

const setters = { setStatusBarStyle, setNavigationBarStyle };
