import { StyleSheet, View } from 'react-native';
import { useIntl } from 'react-intl';

import { Card } from 'app/components/Card/Card';
import { Chip } from 'app/components/Chip/Chip';
import { Icon, type CommunityGlyph } from 'app/components/Icon/Icon';
import { Touchable } from 'app/components/Touchable/Touchable';
import { SCALES, Typography } from 'app/components/Typography/Typography';
import type { ShownRoutineDefinition } from 'app/data/routineDefinitions/types';
import { AppValues } from 'app/utils/appValues';
import { labelOf } from 'app/utils/labelOf';
import { Layout } from 'app/utils/layout';
import { Theming } from 'app/utils/theming';

interface Props {
  routineDefinition: ShownRoutineDefinition;
  onPress: () => void;
}

const { ui } = Theming.color;
const { routineDefinitionTypesMessages, routineDefinitionFrequenciesMessages } = AppValues;

/** What is to be done again and again. */
export function RoutineDefinitionCard({ routineDefinition, onPress }: Props) {
  const intl = useIntl();
  const { name, description, type, frequency } = routineDefinition;
  return (
    <Touchable withDelay withFeedback onPress={onPress}>
      <Card style={styles.card}>
        <Typography scale={SCALES.BODY2} numberOfLines={2}>
          {name}
        </Typography>
        <Typography scale={SCALES.BODY3} color={ui[700]} numberOfLines={2}>
          {description}
        </Typography>
        {(type || frequency) && (
          <View style={styles.chips}>
            {type && (
              <Feature
                icon="clipboard-check-outline"
                text={labelOf(routineDefinitionTypesMessages, type, intl)}
              />
            )}
            {frequency && (
              <Feature
                icon="timer-outline"
                text={labelOf(routineDefinitionFrequenciesMessages, frequency, intl)}
              />
            )}
          </View>
        )}
      </Card>
    </Touchable>
  );
}

const Feature = ({ icon, text }: { icon: CommunityGlyph; text: string }) => (
  <Chip value={text} borderColor={ui[300]}>
    <Icon family="community" name={icon} size={16} color={ui[700]} style={styles.icon} />
  </Chip>
);

const gap = Layout.scalableHeight(8);

const styles = StyleSheet.create({
  card: { gap: gap / 2, padding: 1.5 * gap, marginBottom: gap },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap, marginTop: gap / 2 },
  icon: { marginLeft: gap },
});
