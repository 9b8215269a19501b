import type { Survicate } from '@survicate/survicate-web-surveys-wrapper/types';

import { serviceKeys } from './serviceKeys';
import type * as Native from './surveys';

let starting: Promise<Survicate | null> | undefined;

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

async function start(): Promise<Survicate | null> {
  try {
    const service = await import('@survicate/survicate-web-surveys-wrapper/widget_wrapper');
    await service.initSurvicate({ workspaceKey: serviceKeys.surveyWorkspace });
    return service.getSurvicateInstance();
  } catch (error) {
    // The next event tries again.
    starting = undefined;
    throw error;
  }
}
