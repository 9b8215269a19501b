import { useIntl } from 'react-intl';
import { StyleSheet, View } from 'react-native';

import { FindingListItem } from 'app/components/FindingItem/FindingListItem';
import { wholeListState } from 'app/components/NoRows/listState';
import { useShownState } from 'app/components/NoRows/useShownState';
import { messages as notLoaded } from 'app/components/NotLoaded/messages';
import { SCALES, Typography } from 'app/components/Typography/Typography';
import { FETCH_TO_ADDRESS } from 'app/data/findings/constants';
import { findingsToAddress } from 'app/data/findings/selectors';
import { runIfOnline } from 'app/services/guards';
import { useNavigation } from 'app/services/navigation/useNavigation';
import { setActiveFinding } from 'app/state/appState/actions';
import { useActions, useShallowEqualSelector } from 'app/state/hooks';
import { Layout } from 'app/utils/layout';
import { Theming } from 'app/utils/theming';

import { ROWS } from './ActiveChallengesSection';
import { LoadingSection } from './LoadingSection';
import { messages } from './messages';
import { SectionFrame } from './SectionFrame';

interface Props {
  isFirstLoad: boolean;
  /** Asks for what the feed shows. */
  onRetry: () => void;
}

/** What waits for the signed-in person; nothing when nothing does, as far as the back end knows. */
export function FindingsToAddressSection({ isFirstLoad, onRetry }: Props) {
  const { formatMessage } = useIntl();
  const navigation = useNavigation();
  const { findings, state } = useShallowEqualSelector({
    findings: findingsToAddress,
    state: (root) => wholeListState(root, FETCH_TO_ADDRESS),
  });
  const isEmpty = findings.length === 0;
  const shown = useShownState({ state, name: isEmpty ? FETCH_TO_ADDRESS : undefined });
  const choose = useActions(setActiveFinding);
  if (isEmpty && shown === 'failed') {
    return (
      <SectionFrame
        title={formatMessage(messages.findingsToAddress)}
        buttonText={formatMessage(notLoaded.retry)}
        onButtonPress={() => runIfOnline(onRetry)}
      >
        <Typography scale={SCALES.BODY2} color={Theming.color.ui[600]} style={styles.notice}>
          {formatMessage(notLoaded.title)}
        </Typography>
      </SectionFrame>
    );
  }
  if (isEmpty) return isFirstLoad ? <LoadingSection of="findings" /> : null;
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

const styles = StyleSheet.create({ notice: { paddingHorizontal: Layout.scalableHeight(12) } });
