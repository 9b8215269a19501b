import { useEffect } from 'react';
import { View } from 'react-native';

import { Header } from 'app/components/Header/Header';
import { MediaStrip } from 'app/components/MediaStrip/MediaStrip';
import { OptionRow } from 'app/components/OptionRow/OptionRow';
import { SafeAreaContainer } from 'app/components/SafeAreaContainer/SafeAreaContainer';
import { AddTeskTeam } from 'app/containers/AddTeskTeam/AddTeskTeam';
import { idOf, idsOf, recordsOf } from 'app/data/framework';
import { fetchSingle, updateSingle } from 'app/data/quickActions/actions';
import { quickActionById } from 'app/data/quickActions/selectors';
import { teamCandidates } from 'app/data/teams/teamCandidates';
import type { Navigation } from 'app/services/navigation/types';
import { setActiveQuickAction } from 'app/state/appState/actions';
import { useActions, useShallowEqualSelector } from 'app/state/hooks';
import type { RootState } from 'app/state/store';
import { Theming } from 'app/utils/theming';

// The gallery's builds replace the other way to name it.
import { InterimScreen as Interim } from '../../app/containers/InterimScreen/InterimScreen';

const ID = '5eed11000000000000000002';

/** The gallery's stand-in for screens to come: photos and team of one quick action. */
export function InterimScreen({ navigation }: { navigation: Navigation }) {
  const { routeName } = navigation.state;
  if (routeName === 'QuickActionView') return <Photos navigation={navigation} />;
  if (routeName === 'AddQuickActionTeam') return <Team />;
  return <Interim navigation={navigation} />;
}

function Team() {
  const item = useShallowEqualSelector((state: RootState) => quickActionById(state, ID));
  const owner = idOf(item?.team?.owner);
  const candidates = useShallowEqualSelector((state: RootState) => teamCandidates(state, owner));
  const update = useActions(updateSingle);
  return (
    <AddTeskTeam
      {...candidates}
      selectedCoachId={idOf(item?.team?.coach) ?? ''}
      selectedCollaboratorsIds={idsOf(item?.team?.collaborators)}
      onSave={(team) => update({ team })}
    />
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
      <OptionRow
        label="Team"
        value={recordsOf(item?.team?.collaborators)
          .map((one) => one.displayname)
          .join(', ')}
        onPress={() => navigation.navigate('AddQuickActionTeam', { tabIndex: 1 })}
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
