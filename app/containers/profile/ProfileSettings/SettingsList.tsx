import { ScrollView, StyleSheet, View } from 'react-native';

import { OptionRow } from 'app/components/OptionRow/OptionRow';
import { SCALES, Typography } from 'app/components/Typography/Typography';
import { isTablet } from 'app/platform/device';
import { Switch } from 'app/platform/pressable';
import { Layout } from 'app/utils/layout';
import { Theming } from 'app/utils/theming';

interface LinkItem {
  key: string;
  title: string;
  touchable: true;
  onPress: () => void;
}

interface SwitchItem {
  key: string;
  title: string;
  mutedText: string;
  mutedText2?: string;
  switchValue: boolean;
  onValueChange: () => void;
}

export type SettingsListItem = LinkItem | SwitchItem;

const { blue, ui } = Theming.color;

/** Links to further settings, and switches that act at once. */
export function SettingsList({ items = [] }: { items?: SettingsListItem[] }) {
  return (
    <ScrollView showsVerticalScrollIndicator={false}>
      {items.map(({ key, ...item }) =>
        'touchable' in item ? (
          <OptionRow key={key} label={item.title} onPress={item.onPress} />
        ) : (
          <SwitchSetting key={key} {...item} />
        ),
      )}
    </ScrollView>
  );
}

function SwitchSetting({
  title,
  mutedText,
  mutedText2,
  switchValue,
  onValueChange,
}: Omit<SwitchItem, 'key'>) {
  return (
    <View style={styles.setting}>
      <View style={styles.title}>
        <Typography scale={SCALES.SUBTITLE1} style={styles.name}>
          {title}
        </Typography>
        <Switch
          aria-label={title}
          value={switchValue}
          onValueChange={onValueChange}
          trackColor={{ true: blue[200], false: ui[200] }}
          thumbColor={switchValue ? blue[300] : ui[100]}
          {...{ activeThumbColor: blue[300] }}
          style={styles.switch}
        />
      </View>
      {[mutedText, mutedText2].map(
        (text) =>
          text && (
            <Typography key={text} scale={SCALES.BODY3} color={ui[700]} style={styles.muted}>
              {text}
            </Typography>
          ),
      )}
    </View>
  );
}

const gap = Layout.scalableHeight(4);

const styles = StyleSheet.create({
  setting: { gap, paddingHorizontal: 4 * gap, paddingVertical: 3 * gap },
  title: { flexDirection: 'row', alignItems: 'center', gap: 4 * gap },
  name: { flex: 1 },
  muted: { marginRight: 16 * gap }, // as wide as the switch and the room beside it
  switch: { transform: [{ scale: isTablet() ? 1.2 : 0.8 }], transformOrigin: 'right' },
});
