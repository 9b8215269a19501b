import { StyleSheet } from 'react-native';

import { Icon, type MaterialGlyph } from 'app/components/Icon/Icon';
import { Touchable, type TouchableProps } from 'app/components/Touchable/Touchable';
import { Layout } from 'app/utils/layout';
import { Theming } from 'app/utils/theming';

interface Props extends TouchableProps {
  iconName: MaterialGlyph;
}

/** A place from which a photo may come. */
export function MediaSourceButton({ iconName, style, ...touchable }: Props) {
  return (
    <Touchable withFeedback {...touchable} style={[styles.button, style]}>
      <Icon name={iconName} size={24} color={Theming.color.ui[600]} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: {
    padding: Layout.scalableHeight(8),
    borderWidth: 1,
    borderColor: Theming.color.ui[400],
    borderRadius: Layout.scalableHeight(4),
  },
});
