/*
 * Shows the header with its defaults and in the cases that strain its layout: a long title, a long
 * action, and both together with an icon and a custom element.
 */
import { Typography } from 'app/components/Typography/Typography';

import { Header } from './Header';

const noop = () => {};
/**
 * The first word is one long compound, so wrapping at spaces alone can't make it fit.
 */
const title = 'Verbesserungsvorschlagsbearbeitungsübersicht und noch mehr';

/**
 * An empty `leftIconName` removes the left button, whereas leaving it out gives the default arrow.
 */
export const gallery = {
  Default: <Header />,
  'Text action': (
    <Header backgroundColor="white" title="Notes" mainActionText="Save" onRightPress={noop} />
  ),
  'Disabled text action': (
    <Header backgroundColor="white" title="Notes" mainActionText="Save" rightPressDisabled />
  ),
  'Icon, long title': (
    <Header
      backgroundColor="white"
      title={title}
      leftIconName="close"
      rightIconName="dots-vertical"
      rightIconFamily="community"
    />
  ),
  'Everything, long texts': (
    <Header
      backgroundColor="white"
      title={title}
      mainActionText="Änderungen speichern"
      rightIconName="tune"
      rightRender={<Typography>3/5</Typography>}
    />
  ),
  'Long action': (
    <Header backgroundColor="white" leftIconName="close" mainActionText="Änderungen speichern" />
  ),
  'Title only': <Header backgroundColor="white" title="Details" leftIconName="" hideBottomLine />,
};
