import { useIntl } from 'react-intl';

import { AlertModal } from 'app/components/AlertModal/AlertModal';
import { RoutineCompletedIllustration } from 'app/illustrations/RoutineCompletedIllustration';
import { sharedMessages } from 'app/utils/sharedMessages';

import { messages } from './messages';

interface Props {
  visible: boolean;
  onClose: () => void;
}

export function RoutineCompletedModal({ visible, onClose }: Props) {
  const { formatMessage } = useIntl();
  return (
    <AlertModal
      centerContent
      visible={visible}
      svgImage={<RoutineCompletedIllustration />}
      title={formatMessage(messages.completeModalTitle)}
      message={formatMessage(messages.completeModalMessage)}
      buttons={[{ text: formatMessage(sharedMessages.close), onPress: onClose }]}
    />
  );
}
