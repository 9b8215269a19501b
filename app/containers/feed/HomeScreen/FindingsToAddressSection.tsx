import { useIntl } from 'react-intl';
import { View } from 'react-native';

import { FindingListItem } from 'app/components/FindingItem/FindingListItem';
import { findingsToAddress } from 'app/data/findings/selectors';
import { useNavigation } from 'app/services/navigation/useNavigation';
import { setActiveFinding } from 'app/state/appState/actions';
import { useActions, useShallowEqualSelector } from 'app/state/hooks';

import { ROWS } from './ActiveChallengesSection';
import { LoadingSection } from './LoadingSection';
import { messages } from './messages';
import { SectionFrame } from './SectionFrame';

/** What waits for the signed-in person; nothing when nothing does. */
export function FindingsToAddressSection({ isFirstLoad = false }) {
  const { formatMessage } = useIntl();
  const navigation = useNavigation();
  const findings = useShallowEqualSelector(findingsToAddress);
  const choose = useActions(setActiveFinding);
  if (findings.length === 0) return isFirstLoad ? <LoadingSection of="findings" /> : null;
  return (
    <SectionFrame
      title={formatMessage(messages.findingsToAddress)}
      buttonText={formatMessage(messages.seeAll)}
      onButtonPress={() => navigation.navigate('FindingsToAddress')}
    >
      <View>
        {findings.slice(0, ROWS).map((finding) => (
          <FindingListItem
            key={finding.id}
            finding={finding}
            showStatus={false}
            onPress={({ id }) => {
              choose(id);
              navigation.navigate('FindingDetail');
            }}
          />
        ))}
      </View>
    </SectionFrame>
  );
}
