import type { ComponentType } from 'react';

import { copyStatics } from 'app/components/copyStatics';

import { setNavigationBarStyle, setStatusBarStyle, type BarStyle } from './paint';

export interface InjectedProps {
  setStatusBarStyle: (style?: BarStyle) => void;
  setNavigationBarStyle: (style?: BarStyle) => void;
}

/** For a screen that paints the bars at moments of its own; others say `useSystemBars()`. */
export function withSystemBars<Props extends object>(Screen: ComponentType<Props & InjectedProps>) {
  const WithSystemBars = (props: Props) => <Screen {...props} {...setters} />;
  return copyStatics(WithSystemBars, Screen);
}

const setters = { setStatusBarStyle, setNavigationBarStyle };
