import { serviceKeys } from './serviceKeys';
import type * as Native from './surveys';

const load = () => import('@survicate/survicate-web-surveys-wrapper/widget_wrapper');

let isStarted = false;

export const startSurveys: typeof Native.startSurveys = async () => {
  if (!serviceKeys.surveyWorkspace || isStarted) return;
  const { initSurvicate } = await load();
  await initSurvicate({ workspaceKey: serviceKeys.surveyWorkspace });
  isStarted = true;
};

export const setSurveyUser: typeof Native.setSurveyUser = (userId) =>
  setSurveyTraits({ user_id: userId });

export const setSurveyTraits: typeof Native.setSurveyTraits = async (traits) => {
  if (isStarted) (await load()).getSurvicateInstance()?.setVisitorTraits(traits);
};

export const invokeSurveyEvent: typeof Native.invokeSurveyEvent = async (name) => {
  if (isStarted) (await load()).getSurvicateInstance()?.invokeEvent(name);
};
