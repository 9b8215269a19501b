import { StyleSheet, View } from 'react-native';
import { useIntl } from 'react-intl';

import { Banner } from 'app/components/Banner/Banner';
import { Button } from 'app/components/Button/Button';
import { LoadingOverlay } from 'app/components/LoadingOverlay/LoadingOverlay';
import { FindingAddressAlert } from 'app/containers/routines/FindingAddressAlert/FindingAddressAlert';
import { OfflineAlert } from 'app/containers/routines/OpenFinding/OfflineAlert';
import { useAddressing } from 'app/containers/routines/OpenFinding/useAddressing';
import { useLinkedItem } from 'app/containers/routines/OpenFinding/useLinkedItem';
import type { Finding } from 'app/data/findings/types';
import type { Read } from 'app/data/framework';
import { runIfOnline } from 'app/services/guards';
import { useNavigation } from 'app/services/navigation/useNavigation';
import { useShallowEqualSelector } from 'app/state/hooks';
import { isOffline } from 'app/state/network/selectors';
import { AppValues } from 'app/utils/appValues';
import { Layout } from 'app/utils/layout';
import { sharedMessages } from 'app/utils/sharedMessages';
import { Theming } from 'app/utils/theming';

import { FindingDetailCard } from './FindingDetailCard';
import { messages } from './messages';

interface Props {
  finding: Read<Finding>;
  /** New, and not with the back end yet. */
  isPending: boolean;
  canEdit: boolean;
  canAddress: boolean;
}

const { blue, green } = Theming.color;

/** What is known of a finding, and at the foot the way to deal with it. */
export function FindingOverview({ finding, isPending, canEdit, canAddress }: Props) {
  const { formatMessage } = useIntl();
  const offline = useShallowEqualSelector(isOffline);
  const { isCreating, address } = useAddressing();
  return (
    <>
      <OfflineAlert visible={offline} />
      {finding.teskId && <LinkedItemCard finding={finding} />}
      <FindingDetailCard finding={finding} canOpenEditor={canEdit} />
      {canAddress && !finding.teskId && (
        <AddressSection
          finding={finding}
          isPending={isPending}
          onBecomeIdea={() => address(finding)}
        />
      )}
      {/* The finding has its item a little before that one opens. */}
      <LoadingOverlay visible={isCreating} text={formatMessage(messages.creatingTesk)} />
    </>
  );
}

/** Leads to what was made of a finding. */
function LinkedItemCard({ finding }: Pick<Props, 'finding'>) {
  const { formatMessage } = useIntl();
  const openItem = useLinkedItem();
  const isCompleted = finding.status === 'completed';
  const [hue, iconName, text] = isCompleted
    ? ([green, 'check-circle-outline', messages.completedAlertText] as const)
    : ([blue, 'progress-check', messages.inProgressAlertText] as const);
  return (
    <Banner
      visible
      iconName={iconName}
      iconColor={hue[300]}
      badgeColor={hue[100]}
      message={formatMessage(text)}
      onPress={() => openItem(finding)}
    />
  );
}

interface AddressProps extends Pick<Props, 'finding' | 'isPending'> {
  onBecomeIdea: () => void;
}

function AddressSection({ finding, isPending, onBecomeIdea }: AddressProps) {
  const { formatMessage } = useIntl();
  const { navigate } = useNavigation();
  const becomesIdea = finding.teskType === AppValues.routines.resolutionFlows.improvementIdea;
  return (
    <View style={styles.foot}>
      {becomesIdea && <FindingAddressAlert teskType="improvementIdea" />}
      <Button
        fluid
        title={formatMessage(sharedMessages.routines.address)}
        disabled={isPending}
        onPress={() =>
          becomesIdea
            ? onBecomeIdea()
            : runIfOnline(() => navigate('FindingAddress', { id: finding.id }))
        }
      />
    </View>
  );
}

const styles = StyleSheet.create({
  foot: { flexGrow: 1, justifyContent: 'flex-end', gap: Layout.scalableHeight(8) },
});
