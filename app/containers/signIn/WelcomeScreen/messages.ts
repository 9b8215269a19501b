import { messageScope } from 'app/utils/messages';

export const messages = messageScope('tovima.containers.WelcomeScreen', {
  login: 'Login',
  learnMore: 'Learn more',
  helpButtonMessage: 'Need help?',
  slide1Title: { id: 'slide1.Title', text: 'Welcome to Mendu' },
  slide1Message: {
    id: 'slide1.Message',
    text: 'We believe that anybody can be a knowledge worker and thrive; we enable the full creative potential of frontline collaborators.',
  },
  slide2Title: { id: 'slide2.Title', text: 'Tap the Potential' },
  slide2Message: {
    id: 'slide2.Message',
    text: 'Companies live or die on the Frontline. Mendu allows companies to unleash the power of the frontline.',
  },
  slide3Title: { id: 'slide3.Title', text: 'Easy Daily actions' },
  slide3Message: {
    id: 'slide3.Message',
    text: 'Mendu’s easy to use mobile app empowers workers to create, test, and implement new ideas that improve company performance.',
  },
});
