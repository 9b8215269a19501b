import { loadOutsideScript } from './outsideScript.web';
import { serviceKeys } from './serviceKeys';
import type * as Native from './surveys';

type Service = {
  setVisitorTraits: (traits: Record<string, string>) => void;
  invokeEvent: (name: string) => void;
};

let starting: Promise<Service> | undefined;

export const startSurveys: typeof Native.startSurveys = async () => {
  if (!serviceKeys.surveyWorkspace) return;
  starting ??= start();
  await starting;
};

export const setSurveyUser: typeof Native.setSurveyUser = (userId) =>
  setSurveyTraits({ user_id: userId });

export const setSurveyTraits: typeof Native.setSurveyTraits = async (traits) => {
  (await starting)?.setVisitorTraits(traits);
};

export const invokeSurveyEvent: typeof Native.invokeSurveyEvent = async (name) => {
  (await starting)?.invokeEvent(name);
};

async function start(): Promise<Service> {
  try {
    const isReady = new Promise((resolve) => {
      window.addEventListener('SurvicateReady', resolve, { once: true });
    });
    const key = serviceKeys.surveyWorkspace;
    await loadOutsideScript(`https://survey.survicate.com/workspaces/${key}/web_surveys.js`);
    await isReady;
    return (window as unknown as { _sva: Service })._sva;
  } catch (error) {
    // The next event tries again.
    starting = undefined;
    throw error;
  }
}
