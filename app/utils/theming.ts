import { Easing } from 'react-native';

const blue = {
  100: '#EBF4FD',
  200: '#B6DAFD',
  300: '#167DEC',
  400: '#093D71',
  500: '#0C243F',
} as const;

const ui = {
  100: '#F7FAFC',
  200: '#EDF2F7',
  300: '#E2E8F0',
  400: '#CBD5E0',
  500: '#A0AEC0',
  600: '#718096',
  700: '#4A5568',
  800: '#2D3748',
  900: '#1A202C',
} as const;

const white = '#FFFFFF';

export const Theming = Object.freeze({
  color: {
    ui,
    purple: { 100: '#E2D9F6', 200: '#BBA4E9', 300: '#5C3AA5', 400: '#33196E', 500: '#241151' },
    blue,
    teal: { 100: '#E0F2F1', 200: '#B2DFDB', 300: '#009688', 400: '#00796B', 500: '#004D40' },
    green: { 100: '#E5F7E7', 200: '#A8EBAF', 300: '#289E35', 400: '#126419', 500: '#0C4A12' },
    yellow: { 100: '#FFFBEC', 200: '#FFEDB2', 300: '#FFB636', 400: '#AA5414', 500: '#6F2F0E' },
    orange: { 100: '#FFE4E2', 200: '#FFB6AD', 300: '#FF5B44', 400: '#AF3525', 500: '#511C0D' },
    red: { 100: '#FFF3F3', 200: '#FFB8B8', 300: '#E12E2D', 400: '#AE0808', 500: '#7E0404' },
    white,
    black: '#000000',
    lightBlack: '#0F0F0F',
  },
  animation: {
    duration: {
      complexity: { low: 100, average: 200, high: 500 },
      enter: { fast: 150, normal: 250, slow: 300 },
      exit: { fast: 75, normal: 200, slow: 250 },
      distance: { small: 100, medium: 250, large: 300 },
    },
    easing: {
      standar: Easing.bezier(0.4, 0, 0.2, 1),
      enter: Easing.bezier(0, 0, 0.2, 1),
      exit: Easing.bezier(0.4, 0, 1, 1),
    },
  },
  themes: {
    default: { button: { background: blue[300], color: white } },
    light: { button: { background: white, color: ui[800] } },
  },
});

export type ThemeName = keyof typeof Theming.themes;
