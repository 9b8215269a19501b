export { improvementIdeaKind, quickActionKind } from 'app/data/teskKinds';
