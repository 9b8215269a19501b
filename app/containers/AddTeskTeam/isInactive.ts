import type { TeamCandidate } from 'app/data/teams/teamCandidates';

/** Somebody who was invited and has never signed in. */
export const isInactive = ({ status }: TeamCandidate) =>
  status === 'pending' || status === 'created';
