import { useState } from 'react';
import { useIntl } from 'react-intl';
import { StyleSheet } from 'react-native';

import { Banner } from 'app/components/Banner/Banner';
import { HeaderPage } from 'app/components/HeaderPage/HeaderPage';
import { List } from 'app/components/List/List';
import type { Navigation } from 'app/services/navigation/types';
import { useWayBack } from 'app/services/navigation/useWayBack';
import { setActiveImprovementIdea } from 'app/state/appState/actions';
import { similarImprovementIdeas } from 'app/state/appState/selectors';
import { useActions, useShallowEqualSelector } from 'app/state/hooks';
import { Layout } from 'app/utils/layout';
import { Theming } from 'app/utils/theming';

import { messages } from './messages';
import { SimilarIdeaCard } from './SimilarIdeaCard';

/** Ideas that somebody has had before, to look at before the same one is created again. */
export function SimilarTesksScreen({
  navigation,
}: {
  navigation: Navigation<'SimilarTesksScreen'>;
}) {
  const { formatMessage } = useIntl();
  const ideas = useShallowEqualSelector(similarImprovementIdeas);
  const setActive = useActions(setActiveImprovementIdea);
  const [showsCount, setShowsCount] = useState(true);

  /** The idea from which somebody came is the active one again; a new idea isn't any yet. */
  function leave() {
    setActive(navigation.state.params?.teskId ?? '');
    navigation.pop();
  }
  useWayBack(navigation, leave, false);

  return (
    <HeaderPage title={`${formatMessage(messages.similarTesks)} (${ideas.length})`} onClose={leave}>
      <List
        data={ideas}
        keyExtractor={({ _id }) => _id}
        style={styles.list}
        contentContainerStyle={styles.content}
        renderItem={({ item }) => <SimilarIdeaCard idea={item} navigation={navigation} />}
        ListHeaderComponent={
          <Banner
            visible={showsCount && ideas.length > 0}
            iconName="information-outline"
            badgeColor={Theming.color.blue[300]}
            iconColor={Theming.color.white}
            message={formatMessage(messages.alertMessage, { totalSimilarTesks: ideas.length })}
            actions={[
              { text: formatMessage(messages.closeButton), onPress: () => setShowsCount(false) },
            ]}
            style={styles.count}
          />
        }
      />
    </HeaderPage>
  );
}

const styles = StyleSheet.create({
  list: { backgroundColor: Theming.color.ui[200] },
  content: { padding: Layout.scalableHeight(8) },
  count: { marginBottom: Layout.scalableHeight(8) },
});
