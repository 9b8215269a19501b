import { CHALLENGE_CREATE, Reporter } from 'app/utils/reporter';

/** What somebody does with the form. */
export const trackForm = (process: string) => void Reporter.track(CHALLENGE_CREATE, { process });
