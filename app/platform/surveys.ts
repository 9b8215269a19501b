import Survicate, { UserTrait } from '@survicate/react-native-survicate';

import { serviceKeys } from './serviceKeys';

let isStarted = false;

/** Can be called again and again; the service starts once. */
export async function startSurveys(): Promise<void> {
  if (!serviceKeys.surveyWorkspace || isStarted) return;
  Survicate.setWorkspaceKey(serviceKeys.surveyWorkspace);
  Survicate.initializeSdk();
  isStarted = true;
}

export async function setSurveyUser(userId: string): Promise<void> {
  if (isStarted) Survicate.setUserId(userId);
}

export async function setSurveyTraits(traits: Record<string, string>): Promise<void> {
  if (!isStarted) return;
  for (const [name, value] of Object.entries(traits)) {
    Survicate.setUserTrait(new UserTrait(name, value));
  }
}

/** Tells the service what happened; whether a survey shows is its decision. */
export async function invokeSurveyEvent(name: string): Promise<void> {
  if (isStarted) Survicate.invokeEvent(name);
}
