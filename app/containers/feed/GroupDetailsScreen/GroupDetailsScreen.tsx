import { ScrollView, StyleSheet, View } from 'react-native';
import { useIntl } from 'react-intl';

import { Chips } from 'app/components/Chips/Chips';
import { HeaderPage } from 'app/components/HeaderPage/HeaderPage';
import { SCALES, Typography } from 'app/components/Typography/Typography';
import type { GroupDetailsParam } from 'app/services/navigation/routeParams';
import type { Navigation } from 'app/services/navigation/types';
import { Layout } from 'app/utils/layout';
import { messageScope } from 'app/utils/messages';

const messages = messageScope('tovima.containers.FilterTeskScreen.GroupsTab.GroupsDetailsScreen', {
  businessUnits: 'Business Unit',
  countries: 'Country',
  sites: 'Site',
  areas: 'Area',
  products: 'Product',
  others: 'Other',
});

const LEVELS = ['businessUnits', 'countries', 'sites', 'areas', 'products', 'others'] as const;

const NO_GROUP: GroupDetailsParam = {
  name: '',
  businessUnits: [],
  countries: [],
  sites: [],
  areas: [],
  products: [],
  others: [],
};

/** What a group of places holds, for those who want to know before they choose it. */
export function GroupDetailsScreen({ navigation }: { navigation: Navigation<'GroupDetails'> }) {
  const { formatMessage } = useIntl();
  const group = navigation.getParam('group', NO_GROUP);
  return (
    <HeaderPage title={group.name}>
      <ScrollView contentContainerStyle={styles.levels}>
        {LEVELS.map((level) => {
          const names = group[level].filter(({ id, name }) => id && name).map(({ name }) => name);
          return (
            names.length > 0 && (
              <View key={level} style={styles.level}>
                <Typography scale={SCALES.SUBTITLE1}>{formatMessage(messages[level])}</Typography>
                <Chips values={names} />
              </View>
            )
          );
        })}
      </ScrollView>
    </HeaderPage>
  );
}

const gap = Layout.scalableHeight(8);

const styles = StyleSheet.create({
  levels: { padding: 2 * gap, gap: 2 * gap },
  level: { gap },
});
