import { useRef, useState } from 'react';
import { useIntl } from 'react-intl';

import type { TeskUpdatePatch } from 'app/data/tesks/actions';
import { showAlert } from 'app/platform/alert';
import { trackIdeaUpdate } from 'app/services/trackTeskUpdate';

import { isVerifyAnswered } from '../stages';
import type { Idea } from '../withIdea';
import { hasLaterAnswers, withoutLaterAnswers } from './laterAnswers';
import { messages } from './messages';
import { newestIdea } from './newestIdea';

type Verdict = 'yes' | 'no';

/** Whether the experiment worked. A "no" erases what later stages hold, and asks first. */
export function useVerdict(idea: Idea, write: (patch: TeskUpdatePatch, seen?: Idea) => void) {
  const { formatMessage } = useIntl();
  const [isDenied, setDenied] = useState(false);
  const answers = useRef(0);

  function markAsLearned(seen: Idea) {
    write({ cycle: withoutLaterAnswers(seen.cycle) }, seen);
    trackIdeaUpdate({
      cycle: 'validate',
      change: 'experimentFailed',
      isNewCycleStep: true,
      isFirstInput: true,
    });
  }

  /** A colleague may have gone on with the later stages meanwhile. */
  async function deny() {
    const count = answers.current;
    const newest = await newestIdea(idea);
    if (count < answers.current) return;
    setDenied(false);
    if (!newest) return;
    if (!hasLaterAnswers(newest.cycle)) {
      markAsLearned(newest);
      return;
    }
    showAlert(formatMessage(messages.alertTitle), formatMessage(messages.alertMessage), [
      { text: formatMessage(messages.alertCancel), style: 'cancel' },
      { text: formatMessage(messages.alertProceed), onPress: () => markAsLearned(newest) },
    ]);
  }

  function answer(verdict: Verdict) {
    answers.current += 1;
    setDenied(verdict === 'no');
    if (verdict === 'yes') write({ cycle: { verify: true } });
    else void deny();
  }

  const stored: Verdict = idea.cycle.verify ? 'yes' : 'no';
  const verdict = isDenied ? 'no' : isVerifyAnswered(idea) ? stored : undefined;
  return { verdict, answer };
}
