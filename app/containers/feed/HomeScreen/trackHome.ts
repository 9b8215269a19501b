import { HOME_NAVIGATE, Reporter } from 'app/utils/reporter';

/** Which part of the home feed led the user on, and where to. */
export function trackHome(section: string, action: string): void {
  void Reporter.track(HOME_NAVIGATE, { section, action });
}
