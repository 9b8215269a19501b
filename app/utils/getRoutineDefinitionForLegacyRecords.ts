import { IntlService } from './intlService';
import { messageScope } from './messages';

const messages = messageScope('tovima.routineDefinitions.LegacyRoutine', {
  name: 'Legacy Routines',
  description:
    'In this section you will find all the routines and findings executed between March and June 2021, during the Alpha version of Operational Routines.\n\nIn case of questions please contact us.',
});

/** Stands for the definition of routines that were made before there were any. */
export function getRoutineDefinitionForLegacyRecords() {
  const intl = IntlService.getIntl();
  return Object.freeze({
    id: null,
    name: intl.formatMessage(messages.name),
    description: intl.formatMessage(messages.description),
  });
}
