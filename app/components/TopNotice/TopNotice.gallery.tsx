import { View } from 'react-native';

import { Header } from 'app/components/Header/Header';

import { TopNotice } from './TopNotice';

const long = 'Bitte entfernen Sie das Zeichen „<“, bevor Sie mit dem nächsten Schritt fortfahren.';

export const gallery = {
  'Until something is mended': (
    <View>
      <TopNotice text="Remove the '<' character to continue" />
      <Header backgroundColor="white" title="Situation" mainActionText="Save" rightPressDisabled />
    </View>
  ),
  'For a moment': (
    <View>
      <TopNotice isPassing text="You can add only 5 collaborators" />
      <Header backgroundColor="white" title="Team" mainActionText="Save" />
    </View>
  ),
  Long: <TopNotice text={long} />,
};
