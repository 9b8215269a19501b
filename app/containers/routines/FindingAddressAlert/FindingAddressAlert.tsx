import { useIntl } from 'react-intl';

import { Banner } from 'app/components/Banner/Banner';
import { messageScope } from 'app/utils/messages';
import { Theming } from 'app/utils/theming';

const messages = messageScope('tovima.components.FindingAddressAlert', {
  quickActionMessage:
    'To maintain the newly discovered knowledge we will create a Quick Action when you mark this Finding as resolved.',
  improvementIdeaMessage:
    'In order to address this Finding, we will create and guide you through an Improvement Idea flow.',
});

/** Tells what a finding turns into when somebody addresses it. */
export function FindingAddressAlert({ teskType }: { teskType: 'improvementIdea' | 'quickAction' }) {
  const { formatMessage } = useIntl();
  return (
    <Banner
      visible
      iconName="information-variant"
      badgeColor={Theming.color.blue[100]}
      iconColor={Theming.color.blue[300]}
      message={formatMessage(messages[`${teskType}Message`])}
    />
  );
}
