import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useIntl } from 'react-intl';

import { AlertModal } from 'app/components/AlertModal/AlertModal';
import { Button } from 'app/components/Button/Button';
import { CompletedCelebrationIllustration } from 'app/illustrations/CompletedCelebrationIllustration';
import { Layout } from 'app/utils/layout';

import { messages } from './messages';

interface Props {
  /** Counts as the tab opens: afterwards the button stays until its dialog was answered. */
  wasCompleted: boolean;
  isVisible: boolean;
  isSolved: boolean;
  onReview: () => void;
}

/** Congratulates on the solution and leads on. Whether the item is complete, the back end decides. */
export function Completion({ wasCompleted, isVisible, isSolved, onReview }: Props) {
  const { formatMessage } = useIntl();
  const [isDone, setDone] = useState(wasCompleted);
  const [isDialogOpen, setDialogOpen] = useState(false);

  function close() {
    setDialogOpen(false);
    setDone(true);
  }

  return (
    <>
      {!isDone && (
        <View style={styles.place}>
          {isVisible && (
            <Button
              fluid
              title={formatMessage(messages.completeQuickAction)}
              disabled={!isSolved}
              onPress={() => setDialogOpen(true)}
            />
          )}
        </View>
      )}
      <AlertModal
        visible={isDialogOpen}
        title={formatMessage(messages.afterStageInfoModalTitle)}
        message={formatMessage(messages.afterStageInfoModalMessage)}
        centerContent
        svgImage={<CompletedCelebrationIllustration />}
        buttons={[
          {
            text: formatMessage(messages.afterStageInfoModalClose),
            isCancel: true,
            onPress: close,
          },
          {
            text: formatMessage(messages.afterStageInfoModalAction),
            onPress() {
              onReview();
              close();
            },
          },
        ]}
      />
    </>
  );
}

const styles = StyleSheet.create({
  // While the item is being sent the button is away: the page keeps its height all the same.
  place: { minHeight: Layout.scalableHeight(40) },
});
