import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useIntl } from 'react-intl';

import { SheetTouchable } from 'app/components/BottomSheetMenu/SheetTouchable';
import { Icon } from 'app/components/Icon/Icon';
import { hasLargeTexts } from 'app/components/Typography/textSize';
import { SCALES, Typography } from 'app/components/Typography/Typography';
import { isManager } from 'app/data/accounts/roles';
import { currentAccountSelector } from 'app/data/accounts/selectors';
import { recordOf } from 'app/data/framework';
import { ChallengeIcon } from 'app/illustrations/ChallengeIcon';
import { ImprovementIdeaIcon } from 'app/illustrations/ImprovementIdeaIcon';
import { QuickActionIcon } from 'app/illustrations/QuickActionIcon';
import { FEATURES, useFeature } from 'app/services/featureFlags';
import { useShallowEqualSelector } from 'app/state/hooks';
import { disc } from 'app/utils/disc';
import { Layout } from 'app/utils/layout';
import { messageScope } from 'app/utils/messages';
import { Theming } from 'app/utils/theming';

const messages = messageScope('tovima.containers.CreateMenu', {
  createNew: { id: 'create_new', text: 'Create New' },
  createQuickAction: 'Quick action',
  createImprovementIdea: 'Improvement idea',
  createChallenge: 'Challenge',
  createRoutine: 'Routine',
});

interface Props {
  createQuickAction: () => void;
  createImprovementIdea: () => void;
  createChallenge: () => void;
  createRoutine: () => void;
  isChallengeView: boolean;
}

export function CreateMenuOptions(props: Props) {
  const { formatMessage } = useIntl();
  const account = useShallowEqualSelector(currentAccountSelector);
  const [hasRoutines] = useFeature(FEATURES.ROUTINES);
  const organization = recordOf(account.organization);
  return (
    <View style={styles.menu}>
      <Typography
        style={styles.title}
        color={Theming.color.ui[800]}
        textAlign="center"
        accessibilityRole="header"
      >
        {formatMessage(messages.createNew)}
      </Typography>
      <View style={styles.tiles}>
        {organization?.featuresEnabled__quickAction && (
          <Tile
            name="quickAction"
            label={formatMessage(messages.createQuickAction)}
            icon={<QuickActionIcon width={iconSize} height={iconSize} />}
            onPress={props.createQuickAction}
          />
        )}
        {organization?.featuresEnabled__improvementIdea && (
          <Tile
            name="improvementIdea"
            label={formatMessage(messages.createImprovementIdea)}
            icon={<ImprovementIdeaIcon width={iconSize} height={iconSize} />}
            onPress={props.createImprovementIdea}
          />
        )}
        {isManager(account) && !props.isChallengeView && (
          <Tile
            name="challenge"
            label={formatMessage(messages.createChallenge)}
            icon={<ChallengeIcon width={iconSize} height={iconSize} />}
            onPress={props.createChallenge}
          />
        )}
        {hasRoutines === true && isManager(account) && (
          <Tile
            name="routine"
            label={formatMessage(messages.createRoutine)}
            icon={
              <Icon
                family="community"
                name="card-search-outline"
                size={24}
                color={Theming.color.ui[500]}
              />
            }
            onPress={props.createRoutine}
            isNarrow
          />
        )}
      </View>
    </View>
  );
}

interface TileProps {
  name: string;
  label: string;
  icon: ReactNode;
  onPress: () => void;
  isNarrow?: boolean;
}

function Tile({ name, label, icon, onPress, isNarrow = false }: TileProps) {
  return (
    <SheetTouchable
      style={[styles.tile, isNarrow && styles.narrow, hasLargeTexts() && styles.wide]}
      testID={`createTeskMenu-button-${name}`}
      onPress={onPress}
    >
      <View style={styles.circle}>{icon}</View>
      <Typography scale={SCALES.LABEL} textAlign="center" style={styles.label}>
        {label}
      </Typography>
    </SheetTouchable>
  );
}

const iconSize = Layout.scalableHeight(24);

const styles = StyleSheet.create({
  menu: { padding: Layout.scalableHeight(16) },
  title: { fontSize: Layout.scalableHeight(16), lineHeight: Layout.scalableHeight(24) },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center' },
  tile: {
    flexBasis: '33%',
    flexGrow: 1,
    maxWidth: '50%',
    alignItems: 'center',
    gap: Layout.scalableHeight(4),
    paddingHorizontal: Layout.scalableHeight(2),
    paddingVertical: Layout.scalableHeight(12),
  },
  narrow: { flexGrow: 0 },
  wide: { flexBasis: '50%' },
  label: { maxWidth: '100%' },
  circle: {
    ...disc(48),
    borderWidth: 1,
    borderColor: Theming.color.ui[400],
  },
});
