import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useIntl } from 'react-intl';

import { DueDatePicker } from 'app/components/DueDatePicker/DueDatePicker';
import { HeaderPage } from 'app/components/HeaderPage/HeaderPage';
import type { ChallengeListItemProps } from 'app/containers/items/ChallengeListItem/ChallengeListItem';
import type { TeskPermissions } from 'app/services/permissions/permissions';
import { Layout } from 'app/utils/layout';
import type { MessageDescriptor } from 'app/utils/messages';
import { Theming } from 'app/utils/theming';

import type { TeskAboutModel } from './aboutModel';
import { messages } from './messages';
import { SettingsOptionRow, type SettingsOptionRowProps } from './SettingsOptionRow';

interface Props {
  teskData: Pick<TeskAboutModel, 'name' | 'location' | 'attributes' | 'dueDate' | 'priority'>;
  teskPermissions?: Pick<TeskPermissions, 'edit'>;
  onClosePress: () => void;
  onChangeNamePress: () => void;
  onLocationPress: () => void;
  onTagsSettingsPress: () => void;
  onChallengeSelectionPress: () => void;
  onPrioritySelectionPress?: () => void;
  onDueDateChange?: ((dueDate: Date | null) => void) | null;
  /** The challenge that the item belongs to. */
  challengeSettings?: ChallengeListItemProps | null;
  hideNameOption?: boolean;
  hideLocationOption?: boolean;
  hideTagsOption?: boolean;
  hideChalllengeOption?: boolean;
  hidePriorityOption?: boolean;
  /** Stands below the rows. */
  children?: ReactNode;
}

/** What an item is called, where it belongs and by when it is wanted. Most rows open an editor. */
export function TeskSettings({ teskData, teskPermissions, children, ...props }: Props) {
  const { formatMessage } = useIntl();
  const { name, location, attributes, dueDate, priority } = teskData;
  const disabled = !teskPermissions?.edit;

  const row = (
    label: MessageDescriptor,
    isHidden: boolean | undefined,
    onPress: (() => void) | undefined,
    content: Partial<SettingsOptionRowProps>,
  ) =>
    !isHidden && (
      <SettingsOptionRow
        {...content}
        label={formatMessage(label)}
        isLocked={disabled}
        onPress={() => onPress?.()}
      />
    );
  const places = [location.businessUnit, location.country, location.site];
  const urgency = priority ? PRIORITIES[priority] : undefined;

  return (
    <HeaderPage title={formatMessage(messages.title)} onClose={props.onClosePress}>
      <ScrollView contentContainerStyle={styles.content}>
        {row(messages.name, props.hideNameOption, props.onChangeNamePress, { value: name })}
        {row(messages.location, props.hideLocationOption, props.onLocationPress, {
          chips: places.flatMap((place) => place ?? []),
        })}
        {row(messages.tags, props.hideTagsOption, props.onTagsSettingsPress, {
          chips: attributes,
        })}
        <View style={styles.dueDate}>
          <DueDatePicker
            disabled={disabled}
            dueDate={dueDate}
            onChange={(date) => props.onDueDateChange?.(date)}
          />
        </View>
        {row(messages.challenge, props.hideChalllengeOption, props.onChallengeSelectionPress, {
          challenge: props.challengeSettings,
        })}
        {row(messages.priorityLabel, props.hidePriorityOption, props.onPrioritySelectionPress, {
          chips: urgency && [{ id: '1', name: formatMessage(urgency.text), ...urgency }],
        })}
        {children}
      </ScrollView>
    </HeaderPage>
  );
}

const { blue, red, yellow } = Theming.color;

const PRIORITIES = {
  high: { text: messages.high, backgroundColor: red[200] },
  medium: { text: messages.medium, backgroundColor: yellow[200] },
  low: { text: messages.low, backgroundColor: blue[200] },
};

const styles = StyleSheet.create({
  content: { paddingBottom: Layout.scalableHeight(24) },
  dueDate: { padding: Layout.scalableHeight(16) },
});
