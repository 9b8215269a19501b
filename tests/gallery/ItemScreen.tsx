import { useEffect } from 'react';
import { View } from 'react-native';

import { Header } from 'app/components/Header/Header';
import { MediaStrip } from 'app/components/MediaStrip/MediaStrip';
import { SafeAreaContainer } from 'app/components/SafeAreaContainer/SafeAreaContainer';
import { fetchSingle, updateSingle } from 'app/data/quickActions/actions';
import { quickActionById } from 'app/data/quickActions/selectors';
import type { Navigation } from 'app/services/navigation/types';
import { setActiveQuickAction } from 'app/state/appState/actions';
import { useActions, useShallowEqualSelector } from 'app/state/hooks';
import type { RootState } from 'app/state/store';
import { Theming } from 'app/utils/theming';

// The gallery's builds replace the other way to name it.
import { InterimScreen as Interim } from '../../app/containers/InterimScreen/InterimScreen';

const ID = '5eed11000000000000000002';

/** The gallery's stand-in for screens to come: the view of a quick action shows the photos of one. */
export function InterimScreen({ navigation }: { navigation: Navigation }) {
  return navigation.state.routeName === 'QuickActionView' ? (
    <Photos navigation={navigation} />
  ) : (
    <Interim navigation={navigation} />
  );
}

function Photos({ navigation }: { navigation: Navigation }) {
  const item = useShallowEqualSelector((state: RootState) => quickActionById(state, ID));
  const actions = useActions({ fetchSingle, setActiveQuickAction, updateSingle });
  useEffect(() => {
    actions.setActiveQuickAction(ID);
    actions.fetchSingle(ID);
  }, [actions]);

  return (
    <SafeAreaContainer style={{ flex: 1 }}>
      <Header
        title={item?.name}
        backgroundColor={Theming.color.white}
        onLeftPress={() => navigation.goBack()}
      />
      <View style={{ padding: 16 }}>
        {item?.beforePhase?.media && (
          <MediaStrip
            initialImages={item.beforePhase.media}
            cameraRouteName="QuickActionCamera"
            mediaRouteName="QuickActionMedia"
            readOnly={false}
            onChange={(media) => actions.updateSingle({ beforePhase: { media } }, item)}
          />
        )}
      </View>
    </SafeAreaContainer>
  );
}
