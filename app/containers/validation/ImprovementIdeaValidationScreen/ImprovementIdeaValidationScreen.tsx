import { useIntl } from 'react-intl';

import type { BottomSheetMenuOption } from 'app/components/BottomSheetMenu/BottomSheetMenu';
import { ideaPatches } from 'app/containers/items/TeskReview/patches';
import { judge } from 'app/containers/validation/TeskValidation/judge';
import { messages } from 'app/containers/validation/TeskValidation/messages';
import { TeskValidationView } from 'app/containers/validation/TeskValidation/TeskValidationView';
import type { ValidationKind } from 'app/containers/validation/TeskValidation/types';
import { ActiveTesk } from 'app/containers/items/TeskView/ActiveTesk';
import { improvementIdeaKind } from 'app/data/teskKinds';
import type { TeskUpdatePatch } from 'app/data/tesks/actions';
import { currentTeskSelector } from 'app/data/tesks/selectors';
import { runIfOnline } from 'app/services/guards';
import type { Navigation } from 'app/services/navigation/types';
import { improvementIdeaPermissions } from 'app/services/permissions/permissions';
import { trackIdeaUpdate } from 'app/services/trackTeskUpdate';
import { updateIdea } from 'app/services/updateIdea';
import { useShallowEqualSelector } from 'app/state/hooks';
import { getStore } from 'app/state/store';
import { AppConfig } from 'app/utils/config';

import { ideaToValidate } from './selectors';

interface Props {
  navigation: Navigation<'ImprovementIdeaValidationScreen'>;
}

/** The open idea before a manager. */
export const ImprovementIdeaValidationScreen = ({ navigation }: Props) => (
  <ActiveTesk isQuiet kind={improvementIdeaKind}>
    <IdeaValidation navigation={navigation} />
  </ActiveTesk>
);

function IdeaValidation({ navigation }: Props) {
  const { formatMessage } = useIntl();
  const { item, idea, permissions } = useShallowEqualSelector({
    item: ideaToValidate,
    idea: currentTeskSelector,
    permissions: improvementIdeaPermissions,
  });
  if (!item || !idea) return null;

  const title = formatMessage(messages.markNotImplemented);
  const markNotImplemented: BottomSheetMenuOption = {
    key: 'markNotImplemented',
    text: title,
    leftIconName: 'settings',
    iconFamily: 'MaterialIcons',
    onPress() {
      const save = ideaValidation.startEdit();
      const close = () => navigation.pop();
      navigation.navigate('MarkTeskAsNotImplemented', {
        title,
        item: item.id,
        placeholder: formatMessage(messages.notImplementedQuestion),
        mainActionText: formatMessage(messages.saveAction),
        maxLength: AppConfig.maxTeskTextPropertyLength,
        // A translation must not take the place of what was written.
        initialValue: (!item.isTranslated && idea.cycle.reviewNotImplementedExplanation) || '',
        closeActionOnPress: close,
        mainActionOnPress: (reviewNotImplementedExplanation) =>
          runIfOnline(async () => {
            // No list would show an idea that is validated and not implemented.
            if (!(await judge(ideaValidation, item, 'implementation', false))) return false;
            save({ cycle: { reviewNotImplementedExplanation, reviewImplemented: -1 } });
            close();
            return true;
          }) ?? false,
      });
    },
  };
  const canMark =
    permissions.edit &&
    idea.teskCondition === 'implemented' &&
    !item.given.financial &&
    !item.requiresCoach;

  return (
    <TeskValidationView
      kind={ideaValidation}
      item={item}
      options={canMark ? [markNotImplemented] : []}
    />
  );
}

const ideaValidation: ValidationKind<TeskUpdatePatch> = {
  tesk: improvementIdeaKind,
  patches: ideaPatches,
  startEdit() {
    const seen = currentTeskSelector(getStore().getState());
    return (patch) => seen && updateIdea(seen, patch);
  },
  track: (_, change) => trackIdeaUpdate(change),
  highlightEndsWithValidation: true,
};
