import { useIntl } from 'react-intl';

import { NotFoundComponent } from 'app/components/NotFoundComponent/NotFoundComponent';
import { LoadedFinding } from 'app/containers/routines/OpenFinding/LoadedFinding';
import { findingKey } from 'app/containers/routines/OpenFinding/selectors';
import { currentFinding } from 'app/data/findings/selectors';
import type { Navigation } from 'app/services/navigation/types';
import { useShallowEqualSelector } from 'app/state/hooks';

import { FindingForm } from './FindingForm';
import { messages } from './messages';

/** Changes the finding that is open, also when the back end gives it another id meanwhile. */
export function FindingEditScreen({ navigation }: { navigation: Navigation<'EditFinding'> }) {
  const { formatMessage } = useIntl();
  const { key, finding } = useShallowEqualSelector({
    key: findingKey,
    finding: currentFinding,
  });
  return (
    <LoadedFinding
      key={key}
      removed={
        <NotFoundComponent
          title={formatMessage(messages.findingNotFoundTitle)}
          content={formatMessage(messages.findingNotFoundMessage)}
          onClose={() => navigation.navigate('RoutineDetail')}
        />
      }
    >
      {finding && <FindingForm finding={finding} />}
    </LoadedFinding>
  );
}
