import type { QueueEntity, QueueJob, QueueOperation, QueueTask } from '../types';
import { findingCreateHandler } from './finding';
import { improvementIdeaCreateHandler, improvementIdeaUpdateHandler } from './improvementIdea';
import { quickActionCreateHandler, quickActionUpdateHandler } from './quickAction';
import { routineCreateHandler, routineUpdateHandler } from './routine';
import { takeBackHandler } from './takeBack';
import type { JobHandler } from './types';

const handlers: Partial<Record<`${QueueEntity} ${QueueOperation}`, JobHandler>> = {
  'quickAction create': quickActionCreateHandler,
  'quickAction update': quickActionUpdateHandler,
  'improvementIdea create': improvementIdeaCreateHandler,
  'improvementIdea update': improvementIdeaUpdateHandler,
  'routine create': routineCreateHandler,
  'routine update': routineUpdateHandler,
  'finding create': findingCreateHandler,
};

export function getJobTaskHandler(job: QueueJob, task: QueueTask): JobHandler | undefined {
  if (task.takenBack) return takeBackHandler(job.entity);
  return handlers[`${job.entity} ${task.op}`];
}
