import { useNavigation } from 'app/services/navigation/useNavigation';
import { activeImprovementIdeaId } from 'app/state/appState/selectors';
import { getStore } from 'app/state/store';
import { AppConfig } from 'app/utils/config';

interface TextQuestion {
  title: string;
  placeholder: string;
  mainActionText: string;
  answer: string | null | undefined;
  save: (text: string) => void;
  /** Where the main action leads in place of the tab. */
  next?: () => void;
}

/** Opens the editor for the answer to a question of a stage. */
export function useTextQuestion() {
  const navigation = useNavigation();
  const close = () => navigation.popToTop();
  return ({ answer, save, next = close, ...texts }: TextQuestion) =>
    navigation.navigate('EditImprovementIdeaTextProperty', {
      ...texts,
      item: activeImprovementIdeaId(getStore().getState()),
      initialValue: answer ?? '',
      maxLength: AppConfig.maxTeskTextPropertyLength,
      closeActionOnPress: close,
      mainActionOnPress(text) {
        save(text);
        next();
      },
      onSave(text) {
        save(text);
        close();
      },
    });
}
