import { StyleSheet, View } from 'react-native';
import { useIntl } from 'react-intl';

import { messages as headerMessages } from 'app/components/Header/messages';
import { Icon, type MaterialGlyph } from 'app/components/Icon/Icon';
import { Touchable } from 'app/components/Touchable/Touchable';
import { SCALES, Typography } from 'app/components/Typography/Typography';
import { PictureBar } from 'app/containers/photos/ImagePager/PictureScreen';
import { Layout } from 'app/utils/layout';
import { sharedMessages } from 'app/utils/sharedMessages';
import { Theming } from 'app/utils/theming';

import { messages } from './messages';

interface Props {
  canDelete?: boolean;
  canEdit?: boolean;
  canSave?: boolean;
  onBack: () => void;
  onDelete: () => void;
  onEdit: () => void;
  onSave: () => void;
}

export function MediaManagementHeader({
  canDelete = false,
  canEdit = false,
  canSave = false,
  onBack,
  onDelete,
  onEdit,
  onSave,
}: Props) {
  const { formatMessage } = useIntl();
  return (
    <PictureBar>
      <Control icon="arrow-back" label={formatMessage(headerMessages.back)} onPress={onBack} />
      <View style={styles.right}>
        {canDelete && (
          <Control icon="delete" label={formatMessage(sharedMessages.delete)} onPress={onDelete} />
        )}
        {canEdit && (
          <Control icon="edit" label={formatMessage(sharedMessages.edit)} onPress={onEdit} />
        )}
        {canSave && (
          <Touchable withFeedback hitSlop={Layout.touchableHitSlop} onPress={onSave}>
            <Typography scale={SCALES.BUTTON} color={Theming.color.white}>
              {formatMessage(messages.saveButton)}
            </Typography>
          </Touchable>
        )}
      </View>
    </PictureBar>
  );
}

function Control({
  icon,
  label,
  onPress,
}: {
  icon: MaterialGlyph;
  label: string;
  onPress: () => void;
}) {
  return (
    <Touchable
      withFeedback
      accessibilityLabel={label}
      hitSlop={Layout.touchableHitSlop}
      onPress={onPress}
    >
      <Icon name={icon} size={24} color={Theming.color.white} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  right: {
    marginLeft: 'auto',
    flexDirection: 'row',
    alignItems: 'center',
    gap: Layout.scalableHeight(24),
  },
});
